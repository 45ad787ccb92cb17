import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const CryptoInDailyLife = picture([202, 273], <Circle cx={101} cy={136.5} r={70.7} fill="#B1D9AB" />);
