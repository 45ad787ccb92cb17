export { SupportChatbot as ContactInformationChatbotContainer } from './SupportChatbot';
