import CircleQuestionMarkShape from 'lucide-react-native/icons/circle-question-mark';
import { fromLucide, registryIcon } from './registryIcon';

export const Question = registryIcon(fromLucide(CircleQuestionMarkShape));
