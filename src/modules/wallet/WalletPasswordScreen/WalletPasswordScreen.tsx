export { NotBuiltYet as WalletPasswordScreen } from '@/services/navigation/NotBuiltYet';
