import { isTinyDevice } from '@corvane/utils/deviceClasses';
import { Button, type ButtonProps } from '@kit/Button';
import { Content } from '@kit/Content';

/** The main button below a page that scrolls. */
export const FooterButton = (props: ButtonProps) => (
  <Content topSpacing={16} bottomSpacing={24}>
    <Button size={isTinyDevice ? 'M' : 'L'} {...props} />
  </Content>
);
