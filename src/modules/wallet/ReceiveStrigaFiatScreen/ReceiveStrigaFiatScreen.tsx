export { NotBuiltYet as ReceiveStrigaFiatScreen } from '@/services/navigation/NotBuiltYet';
