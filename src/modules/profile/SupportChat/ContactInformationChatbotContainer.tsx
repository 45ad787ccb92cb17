export { NotBuiltYet as ContactInformationChatbotContainer } from '@/services/navigation/NotBuiltYet';
