import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const MagnifyingGlass = picture([260, 260], <Circle cx={130} cy={130} r={91} fill="#B1D9AB" />);
