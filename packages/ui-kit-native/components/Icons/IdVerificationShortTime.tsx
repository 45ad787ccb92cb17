import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const IdVerificationShortTime = registryIcon(
  fromShapes(
    <Path d="M9.5 19H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v3M6 10a2 2 0 1 0 4 0a2 2 0 1 0-4 0M4.8 15.5a3.3 3.3 0 0 1 6.2-.5M13.5 18a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0M18 15.8V18l1.6 1" />,
  ),
);
