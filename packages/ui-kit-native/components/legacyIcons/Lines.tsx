import { Path, type PathProps } from 'react-native-svg';

type LinesProps = Pick<PathProps, 'd' | 'transform' | 'strokeOpacity'> & { color: string; width?: number };

/** The lines of an icon, with round ends. */
export const Lines = ({ color, width = 1.6, ...path }: LinesProps) => (
  <Path {...path} stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
);
