import { Path } from 'react-native-svg';
import { smallEuro } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const Iban = registryIcon(
  fromShapes(
    <Path
      d={`M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM15 10h3M15 14h3M9.3 12${smallEuro}`}
    />,
  ),
);
