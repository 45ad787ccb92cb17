export { NotBuiltYet as ReceiveStrigaCryptoScreen } from '@/services/navigation/NotBuiltYet';
