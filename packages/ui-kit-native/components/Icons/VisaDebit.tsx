import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const VisaDebit = registryIcon(
  fromShapes(
    <Path d="M1.5 7l2.2 8L6 7M9.3 7v8M16 8.3C15.7 7.5 15 7 14.2 7c-1.1 0-2 .8-2 1.9 0 2.6 4 1.4 4 4.1 0 1.2-.9 2-2 2-1 0-1.8-.6-2-1.5M18 15l2.2-8 2.3 8M18.8 12.5h2.9M1.5 19h21" />,
  ),
);
