export { NotBuiltYet as StrigaSendScreen } from '@/services/navigation/NotBuiltYet';
