export { NotBuiltYet as ETHCreateVaultStack } from '@/services/navigation/NotBuiltYet';
