export { NotBuiltYet as FraudWarningScreen } from '@/services/navigation/NotBuiltYet';
