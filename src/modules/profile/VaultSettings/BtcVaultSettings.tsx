export { NotBuiltYet as BtcVaultSettings } from '@/services/navigation/NotBuiltYet';
