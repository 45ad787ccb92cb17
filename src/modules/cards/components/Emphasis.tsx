import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { Typography } from '@kit/Typography';

export const Emphasis = ({ message }: { message: MessageDescriptor }) => (
  <Typography.Body fontWeight="bold" foreground="primaryGreen">
    <FormattedMessage {...message} />
  </Typography.Body>
);
