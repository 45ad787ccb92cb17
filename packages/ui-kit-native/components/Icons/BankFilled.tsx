import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const BankFilled = registryIcon(
  fromShapes(
    <Path d="M12 2.5L20.8 7.5H3.2zM5.2 12h1.6v5.5h-1.6zM11.2 12h1.6v5.5h-1.6zM17.2 12h1.6v5.5h-1.6zM3 21.2h18v.6H3z" />,
    { isFilled: true },
  ),
);
