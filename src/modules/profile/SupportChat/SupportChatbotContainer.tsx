export { SupportChatbot as SupportChatbotContainer } from './SupportChatbot';
