export { NotBuiltYet as RequestAmountScreen } from '@/services/navigation/NotBuiltYet';
