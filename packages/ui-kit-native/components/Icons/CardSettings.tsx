import { Path } from 'react-native-svg';
import { cutCard } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const CardSettings = registryIcon(
  fromShapes(
    <Path
      d={`${cutCard}M15.8 18a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0M18 14.2v1.6M18 20.2v1.6M21.3 16.1l-1.4.8M16.1 19.1l-1.4.8M21.3 19.9l-1.4-.8M16.1 16.9l-1.4-.8`}
    />,
  ),
);
