export { NotBuiltYet as SendFiatScreen } from '@/services/navigation/NotBuiltYet';
