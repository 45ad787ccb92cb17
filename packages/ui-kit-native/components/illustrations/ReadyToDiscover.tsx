import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const ReadyToDiscover = picture([121, 299], <Circle cx={60.5} cy={149.5} r={42.35} fill="#B1D9AB" />);
