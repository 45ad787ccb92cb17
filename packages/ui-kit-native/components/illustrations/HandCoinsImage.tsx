import { Circle } from 'react-native-svg';
import { vaultPicture } from './picture';

export const HandCoinsImage = vaultPicture(<Circle cx={163.5} cy={163.5} r={114.45} fill="#B1D9AB" />);
