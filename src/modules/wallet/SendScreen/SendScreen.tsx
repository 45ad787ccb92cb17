export { NotBuiltYet as SendScreen } from '@/services/navigation/NotBuiltYet';
