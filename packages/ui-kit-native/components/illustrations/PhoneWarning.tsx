import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const PhoneWarning = picture([320, 320], <Circle cx={160} cy={160} r={112} fill="#B1D9AB" />);
