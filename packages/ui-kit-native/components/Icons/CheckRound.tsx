import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const CheckRound = registryIcon(
  fromShapes(
    <Path
      fillRule="evenodd"
      stroke="none"
      d="M12 1.2a10.8 10.8 0 0 1 0 21.6a10.8 10.8 0 0 1 0-21.6zM6.94 13.08A0.95 0.95 0 0 1 8.26 11.72L10.56 13.94L15.7 8.36A0.95 0.95 0 0 1 17.1 9.64L11.3 15.94A0.95 0.95 0 0 1 9.94 15.98z"
    />,
    { isFilled: true },
  ),
);
