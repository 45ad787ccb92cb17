import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const BankTransferFilled = registryIcon(
  fromShapes(
    <Path
      fillRule="evenodd"
      stroke="none"
      d="M12 1.2a10.8 10.8 0 0 1 0 21.6a10.8 10.8 0 0 1 0-21.6zM7.3 10.8A0.9 0.9 0 0 1 7.3 9L14.53 9L13.36 7.84A0.9 0.9 0 0 1 14.64 6.56L17.34 9.26A0.9 0.9 0 0 1 16.7 10.8zM16.7 13.2A0.9 0.9 0 0 1 16.7 15L9.47 15L10.64 16.16A0.9 0.9 0 0 1 9.36 17.44L6.66 14.74A0.9 0.9 0 0 1 7.3 13.2z"
    />,
    { isFilled: true },
  ),
);
