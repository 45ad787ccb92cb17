export { NotBuiltYet as RecipientAddressScreen } from '@/services/navigation/NotBuiltYet';
