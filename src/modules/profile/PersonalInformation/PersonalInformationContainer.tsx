export { NotBuiltYet as PersonalInformationContainer } from '@/services/navigation/NotBuiltYet';
