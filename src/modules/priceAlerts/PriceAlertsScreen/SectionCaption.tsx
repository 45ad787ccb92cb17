import { FormattedMessage } from 'react-intl';
import { Content } from '@kit/Content';
import { Typography } from '@kit/Typography';

export const SectionCaption = () => (
  <Content windowHorizontalInset topSpacing={16} bottomSpacing={8}>
    <Typography.Caption accessibilityRole="header" foreground="subtitleText">
      <FormattedMessage id="uTb5PI" defaultMessage="Other Alerts" />
    </Typography.Caption>
  </Content>
);
