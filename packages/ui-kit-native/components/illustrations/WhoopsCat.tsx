import { Circle } from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { picture } from './picture';

export const WhoopsCat = picture([327, 327], <Circle cx={163.5} cy={163.5} r={114.45} fill="#BEAAFF" />, () => [
  '100%',
  dimensions.hasMediumHeight() ? 200 : 327,
]);
