import CircleQuestionMarkShape from 'lucide-react-native/icons/circle-question-mark';
import { fromLucide, registryIcon } from './registryIcon';

export const QuestionCircle = registryIcon(fromLucide(CircleQuestionMarkShape));
