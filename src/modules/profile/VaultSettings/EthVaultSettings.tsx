export { NotBuiltYet as EthVaultSettings } from '@/services/navigation/NotBuiltYet';
