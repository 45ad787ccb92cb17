export { NotBuiltYet as OnboardingStackAuthenticated } from '@/services/navigation/NotBuiltYet';
