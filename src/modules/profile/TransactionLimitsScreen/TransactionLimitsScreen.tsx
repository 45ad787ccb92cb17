export { NotBuiltYet as TransactionLimitsScreen } from '@/services/navigation/NotBuiltYet';
