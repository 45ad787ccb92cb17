import { Circle } from 'react-native-svg';

import { picture } from './picture';

export const Language = picture([150, 150], <Circle cx={75} cy={75} r={52.5} fill="#BEAAFF" />, () => ['100%', 200]);
