import { Path } from 'react-native-svg';
import { euro } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const SEPA = registryIcon(
  fromShapes(
    <Path
      d={`M12 12${euro}M12 1.2h.01M17.4 2.65h.01M21.35 6.6h.01M22.8 12h.01M21.35 17.4h.01M17.4 21.35h.01M12 22.8h.01M6.6 21.35h.01M2.65 17.4h.01M1.2 12h.01M2.65 6.6h.01M6.6 2.65h.01`}
    />,
  ),
);
