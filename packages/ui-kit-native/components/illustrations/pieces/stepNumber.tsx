import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Icon } from '../../legacyIcons/legacyIcon';
import { digits } from '../../legacyIcons/pieces/digits';

const ink = '#2C232E';

type Step = { number: keyof typeof digits; badge?: string; color?: string };

/** Makes the picture of a numbered step from the lines of its pictogram. */
export const stepNumber = ({ number, badge = ink, color = ink }: Step, lines: string, more?: ReactNode) =>
  Icon({
    viewBoxWidth: 73,
    viewBoxHeight: 74,
    IconContentComponent: () => (
      <>
        <Circle cx={39} cy={40} r={34} fill="#FFFFFF" />
        <G stroke={color} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round">
          <Path d={lines} />
          {more}
        </G>
        <Circle cx={16} cy={16} r={16} fill={badge} />
        <Path
          stroke="#FFFFFF"
          strokeWidth={4.4}
          d={digits[number]}
          transform="translate(2 -0.9) skewX(-9.5) scale(0.57)"
        />
        <Circle cx={21.3} cy={19.7} r={1.4} fill="#FFFFFF" />
      </>
    ),
  });
