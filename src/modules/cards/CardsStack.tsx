export { NotBuiltYet as CardsStack } from '@/services/navigation/NotBuiltYet';
