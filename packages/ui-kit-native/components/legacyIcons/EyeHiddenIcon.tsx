/*
 * Draws an eye with two parallel lines struck through it. The iris is an outlined ellipse and the
 * pupil a filled one, and both share the centre (11.76, 10.25).
 */
import { Ellipse, Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const EyeHiddenIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Path
        d="M1.04 9.95C4 6.5 7.6 4.44 11.7 4.44S19.6 6.5 22.71 9.95C19.6 13.5 16 15.55 11.88 15.55S4 13.5 1.04 9.95zM4.9 1.62l15 16.08M3.6 2.82l15 16.08"
        stroke={color}
      />
      <Ellipse cx={11.76} cy={10.25} rx={5} ry={5.3} stroke={color} strokeWidth={0.94} />
      <Ellipse cx={11.76} cy={10.25} rx={2.14} ry={2.27} fill={color} />
    </>
  ),
});
