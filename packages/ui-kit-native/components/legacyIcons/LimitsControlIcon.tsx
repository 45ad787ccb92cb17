/*
 * Draws three sliders. Each line breaks at its knob: the first stops at x 7 and goes on at 12.6.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const LimitsControlIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      d="M3 8h4M12.6 8H29M3 16h16M24.6 16H29M3 24h7M15.6 24H29M12.6 8a2.8 2.8 0 1 1-5.6 0a2.8 2.8 0 1 1 5.6 0M24.6 16a2.8 2.8 0 1 1-5.6 0a2.8 2.8 0 1 1 5.6 0M15.6 24a2.8 2.8 0 1 1-5.6 0a2.8 2.8 0 1 1 5.6 0"
    />
  ),
});
