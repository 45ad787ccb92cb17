import PartyPopperShape from 'lucide-react-native/icons/party-popper';
import { fromLucide, registryIcon } from './registryIcon';

export const PartyConfetti = registryIcon(fromLucide(PartyPopperShape));
