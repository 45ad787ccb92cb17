/*
 * Draws two envelopes, one behind the other. The back one is an open line that follows just the
 * part the front one leaves visible.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const EmailsControlIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.5}
      d="M4.7 10.8h17.6a2 2 0 0 1 2 2v11.5a2 2 0 0 1-2 2H4.7a2 2 0 0 1-2-2V12.8a2 2 0 0 1 2-2zM3.3 11.4l10.2 10 10.2-10M3.3 25.7l6.5-6.2M23.7 25.7l-6.5-6.2M7.7 8.2v-.6a2 2 0 0 1 2-2h17.6a2 2 0 0 1 2 2v11.6a2 2 0 0 1-2 2h-.5"
    />
  ),
});
