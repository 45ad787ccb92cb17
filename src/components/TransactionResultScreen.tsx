export { NotBuiltYet as TransactionResultScreen } from '@/services/navigation/NotBuiltYet';
