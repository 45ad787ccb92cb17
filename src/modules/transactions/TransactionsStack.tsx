export { NotBuiltYet as TransactionsStack } from '@/services/navigation/NotBuiltYet';
