let isOpen = false;

/** Says when a question of the system's opens and closes: the app lock must tell it from a customer who left. */
export const setNativeNotificationsAlertInForeground = (isInForeground: boolean) => {
  isOpen = isInForeground;
};

export const isNativeNotificationsAlertInForeground = () => isOpen;
