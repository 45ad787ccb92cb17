import { Circle } from 'react-native-svg';
import { resizablePicture } from './picture';

export const Document = resizablePicture(200, <Circle cx={100} cy={100} r={70} fill="#B1D9AB" />);
