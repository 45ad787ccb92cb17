/*
 * Draws a fingerprint from open ridges nested around x 16. The inner arcs have radii of 1.7, 5.6
 * and 9.3, which leaves about 2 clear between lines.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const FingerprintControlIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.7}
      d="M7 7.5a12.5 12.5 0 0 1 18 0M5.5 21c.7-1.6 1-3.4 1-5.2a9.3 9.3 0 0 1 15-7.4M24.1 11.3a9.3 9.3 0 0 1 1.2 4.5c0 2.7-.2 5-.7 7.2M8 25.5c1.5-2.9 2.4-6.2 2.4-9.7a5.6 5.6 0 0 1 8.4-4.8M21.2 13.9c.2.6.3 1.2.3 1.9 0 4.2-.6 7.8-1.8 11.2M11.8 28.3c1.6-3.7 2.5-7.9 2.5-12.5a1.7 1.7 0 0 1 3.4 0c0 2.3-.2 4.4-.6 6.4M16.2 25.8l-.9 3.2"
    />
  ),
});
