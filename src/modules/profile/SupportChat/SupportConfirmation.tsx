export { NotBuiltYet as SupportConfirmation } from '@/services/navigation/NotBuiltYet';
