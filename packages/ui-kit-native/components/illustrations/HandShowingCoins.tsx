import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const HandShowingCoins = picture([328, 327], <Circle cx={164} cy={163.5} r={114.45} fill="#B1D9AB" />);
