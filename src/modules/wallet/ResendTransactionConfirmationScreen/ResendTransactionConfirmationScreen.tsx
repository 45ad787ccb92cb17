export { NotBuiltYet as ResendTransactionConfirmationScreen } from '@/services/navigation/NotBuiltYet';
