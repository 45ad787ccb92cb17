export { NotBuiltYet as LanguageSettings } from '@/services/navigation/NotBuiltYet';
