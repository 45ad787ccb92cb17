export { NotBuiltYet as TransactionsV2Stack } from '@/services/navigation/NotBuiltYet';
