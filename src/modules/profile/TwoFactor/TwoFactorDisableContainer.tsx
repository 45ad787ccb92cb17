export { NotBuiltYet as TwoFactorDisableContainer } from '@/services/navigation/NotBuiltYet';
