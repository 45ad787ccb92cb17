export { NotBuiltYet as SmsVerificationScreen } from '@/services/navigation/NotBuiltYet';
