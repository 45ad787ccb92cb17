import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const AccountingCoinsBill = registryIcon(
  fromShapes(
    <Path d="M10 15.5H4a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v4M9 9.75a2 2 0 1 0 4 0a2 2 0 1 0-4 0M22 14c0 1.1-1.8 2-4 2s-4-.9-4-2 1.8-2 4-2 4 .9 4 2zM14 14v5c0 1.1 1.8 2 4 2s4-.9 4-2v-5M14 16.5c0 1.1 1.8 2 4 2s4-.9 4-2" />,
  ),
);
