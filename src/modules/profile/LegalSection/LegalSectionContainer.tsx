export { NotBuiltYet as LegalSectionContainer } from '@/services/navigation/NotBuiltYet';
