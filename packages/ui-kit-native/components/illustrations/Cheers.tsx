import { Circle } from 'react-native-svg';
import { pictureByScreenWidth } from './picture';

export const Cheers = pictureByScreenWidth([327, 327], <Circle cx={163.5} cy={163.5} r={114.45} fill="#BEAAFF" />);
