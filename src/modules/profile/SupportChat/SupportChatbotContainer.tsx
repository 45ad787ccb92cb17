export { NotBuiltYet as SupportChatbotContainer } from '@/services/navigation/NotBuiltYet';
