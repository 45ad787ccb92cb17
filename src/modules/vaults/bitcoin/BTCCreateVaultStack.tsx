export { NotBuiltYet as BTCCreateVaultStack } from '@/services/navigation/NotBuiltYet';
