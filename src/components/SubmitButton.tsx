import type { ComponentProps } from 'react';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { SubmitNotice } from './SubmitNotice';

/** The button that sends, below what became of a change whose answer was lost. */
export const SubmitButton = ({
  submission,
  ...button
}: ComponentProps<typeof SubmitNotice> & ComponentProps<typeof Button>) => (
  <Content gap={16}>
    <SubmitNotice submission={submission} />
    <Button {...button} />
  </Content>
);
