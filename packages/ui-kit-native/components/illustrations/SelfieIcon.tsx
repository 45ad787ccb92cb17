import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const SelfieIcon = picture([52, 52], <Circle cx={26} cy={26} r={18.2} fill="#B1D9AB" />);
