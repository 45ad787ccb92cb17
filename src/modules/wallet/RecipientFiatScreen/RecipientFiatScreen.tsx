export { NotBuiltYet as RecipientFiatScreen } from '@/services/navigation/NotBuiltYet';
