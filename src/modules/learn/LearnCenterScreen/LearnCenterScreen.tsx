export { NotBuiltYet as LearnCenterScreen } from '@/services/navigation/NotBuiltYet';
