import UserRoundShape from 'lucide-react-native/icons/user-round';
import { fromLucide, registryIcon } from './registryIcon';

export const ProfileNavigationFilled = registryIcon(fromLucide(UserRoundShape, { isFilled: true }));
