import { sendErrorToSentry, Squads } from '@/services/errorHandling/sendErrorToSentry';
import { useNotifications } from '@/services/notifications/useNotifications';

/** Reports why a plan couldn't be made, changed or deleted, and tells the customer. */
export function useTellFailure() {
  const notifications = useNotifications();
  return (error: unknown, functionName: string, message: string) => {
    sendErrorToSentry({ squad: Squads.OG, error, componentName: 'savingsPlans', functionName });
    notifications.error(message, { description: error instanceof Error ? error.message : undefined });
  };
}
