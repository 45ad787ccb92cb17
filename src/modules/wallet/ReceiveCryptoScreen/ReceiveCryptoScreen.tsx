export { NotBuiltYet as ReceiveCryptoScreen } from '@/services/navigation/NotBuiltYet';
