import { Circle } from 'react-native-svg';
import { pictureByScreenHeight } from './picture';

export const Dessert = pictureByScreenHeight([320, 320], <Circle cx={160} cy={160} r={112} fill="#BEAAFF" />);
