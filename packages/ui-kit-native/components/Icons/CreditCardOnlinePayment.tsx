import { Path } from 'react-native-svg';
import { cutCard } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const CreditCardOnlinePayment = registryIcon(
  fromShapes(<Path d={`${cutCard}M14.5 14.5l7.5 2.7-3.3 1.5-1.5 3.3z`} />),
);
