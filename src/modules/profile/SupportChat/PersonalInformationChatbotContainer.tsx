export { SupportChatbot as PersonalInformationChatbotContainer } from './SupportChatbot';
