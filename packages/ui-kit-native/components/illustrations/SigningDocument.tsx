import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const SigningDocument = picture([327, 325.697], <Circle cx={163.5} cy={162.849} r={113.994} fill="#B1D9AB" />);
