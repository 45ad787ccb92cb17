export { NotBuiltYet as PersonalInformationChatbotContainer } from '@/services/navigation/NotBuiltYet';
