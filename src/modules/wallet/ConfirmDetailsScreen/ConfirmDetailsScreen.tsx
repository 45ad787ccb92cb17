export { NotBuiltYet as ConfirmDetailsScreen } from '@/services/navigation/NotBuiltYet';
