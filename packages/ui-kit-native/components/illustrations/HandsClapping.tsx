import { Circle } from 'react-native-svg';
import { resizablePicture } from './picture';

export const HandsClapping = resizablePicture(327, <Circle cx={163.5} cy={163.5} r={114.45} fill="#B1D9AB" />);
