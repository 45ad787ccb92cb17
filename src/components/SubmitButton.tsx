import type { ComponentProps } from 'react';
import { Button, type ButtonProps } from '@kit/Button';
import { Content } from '@kit/Content';
import type { useOpenRequest } from '@/services/submit/useOpenRequest';
import { SubmitNotice } from './SubmitNotice';

type SubmitButtonProps = ButtonProps &
  ComponentProps<typeof SubmitNotice> & { submission: Pick<ReturnType<typeof useOpenRequest>, 'isOpen' | 'isOwn'> };

/** The button that sends or leads there, below what became of the last request. It waits for one of another screen. */
export const SubmitButton = ({ submission, disabled, ...button }: SubmitButtonProps) => (
  <Content gap={16}>
    <SubmitNotice submission={submission} />
    <Button {...button} disabled={disabled || (submission.isOpen && !submission.isOwn)} />
  </Content>
);
