import { Circle } from 'react-native-svg';
import { resizablePicture } from './picture';

export const GreenWarningTriangle = resizablePicture(160, <Circle cx={80} cy={80} r={56} fill="#B1D9AB" />);
