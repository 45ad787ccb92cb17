export { NotBuiltYet as StrigaConfirmCryptoScreen } from '@/services/navigation/NotBuiltYet';
