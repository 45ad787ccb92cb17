export { NotBuiltYet as ContactInformationContainer } from '@/services/navigation/NotBuiltYet';
