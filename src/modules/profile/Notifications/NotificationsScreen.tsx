export { NotBuiltYet as NotificationsScreen } from '@/services/navigation/NotBuiltYet';
