import { Circle, Path } from 'react-native-svg';
import { Lines } from '../Lines';

/** A wallet from the front, in 32 by 32 units. */
export const FrontWallet = ({ color }: { color: string }) => (
  <>
    <Lines
      color={color}
      width={1.3}
      d="M4.5 10h22a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2h-22a2 2 0 0 1-2-2V12a2 2 0 0 1 2-2zM6 10V6.3h18.5V10M9 6.3V3h12.5v3.3M28.5 16.5H22a3 3 0 0 0 0 6h6.5"
    />
    <Path stroke={color} strokeDasharray="1.6 1.2" d="M5 12.8h21M5 26.2h21" />
    <Circle cx={22.3} cy={19.5} r={1.1} fill={color} />
  </>
);
