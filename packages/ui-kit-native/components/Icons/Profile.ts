import CircleUserRoundShape from 'lucide-react-native/icons/circle-user-round';
import { fromLucide, registryIcon } from './registryIcon';

export const Profile = registryIcon(fromLucide(CircleUserRoundShape));
