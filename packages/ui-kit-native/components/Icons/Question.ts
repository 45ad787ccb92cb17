import QuestionMarkShape from 'lucide-react-native/icons/question-mark';
import { fromLucide, registryIcon } from './registryIcon';

export const Question = registryIcon(fromLucide(QuestionMarkShape));
