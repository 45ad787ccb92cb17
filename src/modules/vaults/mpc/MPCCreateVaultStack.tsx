export { NotBuiltYet as MPCCreateVaultStack } from '@/services/navigation/NotBuiltYet';
