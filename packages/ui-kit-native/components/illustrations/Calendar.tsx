import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const Calendar = picture([190, 190], <Circle cx={95} cy={95} r={66.5} fill="#B1D9AB" />);
