export { NotBuiltYet as StrigaConfirmLightningScreen } from '@/services/navigation/NotBuiltYet';
