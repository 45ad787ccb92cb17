export { NotBuiltYet as SecurityContainer } from '@/services/navigation/NotBuiltYet';
