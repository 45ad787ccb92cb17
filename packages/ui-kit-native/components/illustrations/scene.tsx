import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';
import { mist, white } from './pieces/blues';

type Frame = {
  id?: string;
  /** The centre of the pale disc behind the picture, and its radius where that isn't 60. */
  disc?: readonly [x: number, y: number, radius?: number];
  isOnWhite?: boolean;
  size?: number;
};

/** Makes a picture of the earlier design. Its lines are 4 wide and round where the shapes don't say otherwise. */
export const scene = ({ id, disc, isOnWhite, size = 192 }: Frame, shapes: ReactNode) =>
  Icon({
    viewBoxSize: size,
    IconContentComponent: () => (
      <G id={id} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
        {isOnWhite && <Path fill={white} d={`M0 0H${size}V${size}H0z`} />}
        {disc && <Circle cx={disc[0]} cy={disc[1]} r={disc[2] ?? 60} fill={mist} />}
        {shapes}
      </G>
    ),
  });
