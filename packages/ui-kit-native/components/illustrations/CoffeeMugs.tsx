import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const CoffeeMugs = picture([327, 327], <Circle cx={163.5} cy={163.5} r={114.45} fill="#B1D9AB" />);
