export { NotBuiltYet as TwoFactorSetupContainer } from '@/services/navigation/NotBuiltYet';
