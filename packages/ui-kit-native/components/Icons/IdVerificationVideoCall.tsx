import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const IdVerificationVideoCall = registryIcon(
  fromShapes(
    <Path d="M4 5h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM16 13l5.2 3.5a.5.5 0 0 0 .8-.4V7.9a.5.5 0 0 0-.8-.4L16 11M7 10a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5.7 15.8a3.4 3.4 0 0 1 6.6 0" />,
  ),
);
