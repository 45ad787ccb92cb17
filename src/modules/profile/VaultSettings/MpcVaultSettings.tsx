export { NotBuiltYet as MpcVaultSettings } from '@/services/navigation/NotBuiltYet';
