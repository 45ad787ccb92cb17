export { NotBuiltYet as TradingStack } from '@/services/navigation/NotBuiltYet';
