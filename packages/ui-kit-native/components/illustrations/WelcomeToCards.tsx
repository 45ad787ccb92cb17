import { Circle } from 'react-native-svg';
import { picture } from './picture';

export const WelcomeToCards = picture([233, 181], <Circle cx={116.5} cy={90.5} r={63.35} fill="#B1D9AB" />);
