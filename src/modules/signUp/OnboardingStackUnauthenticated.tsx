export { NotBuiltYet as OnboardingStackUnauthenticated } from '@/services/navigation/NotBuiltYet';
