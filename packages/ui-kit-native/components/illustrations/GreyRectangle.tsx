import { Rect } from 'react-native-svg';
import { picture } from './picture';

export const GreyRectangle = picture([3, 40], <Rect width={3} height={40} rx={1.5} fill="#C3C2BF" />);
