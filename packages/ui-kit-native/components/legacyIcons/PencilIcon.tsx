/*
 * Draws a pencil in thin lines. The lead is a filled triangle over the tip, sharing its point at
 * (1.6, 22.4).
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const PencilIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={1} d="M1.6 22.4l1.7-6.7L16.5 2.5a3.5 3.5 0 0 1 5 5L8.3 20.7zM14 5l5 5M3.3 15.7l5 5" />
      <Path fill={color} d="M1.6 22.4l.8-3 2.2 2.2z" />
    </>
  ),
});
