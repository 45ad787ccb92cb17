import UtensilsShape from 'lucide-react-native/icons/utensils';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionFoodAndDrink = registryIcon(fromLucide(UtensilsShape));
