import { Circle } from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { picture } from './picture';

const chooseHeight = () => {
  if (dimensions.isXSmallHeight()) return 150;
  return dimensions.isLowerHeight(dimensions.IPhoneXS_XR.height) ? 200 : 327;
};

export const Email = picture([327, 327], <Circle cx={163.5} cy={163.5} r={114.45} fill="#B1D9AB" />, () => [
  '100%',
  chooseHeight(),
]);
