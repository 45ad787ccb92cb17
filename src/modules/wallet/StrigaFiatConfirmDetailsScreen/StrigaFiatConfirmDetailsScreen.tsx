export { NotBuiltYet as StrigaFiatConfirmDetailsScreen } from '@/services/navigation/NotBuiltYet';
