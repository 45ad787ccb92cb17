import type { ErrorLike } from '@apollo/client';
import { Announcement } from './Announcement';
import { Typography } from './Typography';

/** The messages of a failed query, or that of the failure that kept it from the server. */
export function GraphqlError({ error }: { error: ErrorLike }) {
  return error.message.split('\n').map((message) => (
    <Announcement key={message} text={message}>
      <Typography.Body foreground="warningRed">{message}</Typography.Body>
    </Announcement>
  ));
}
