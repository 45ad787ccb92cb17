export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

/** The system's own message box. */
export type Alert = {
  show: (title: string, message: string, buttons: AlertButton[], options?: { cancelable?: boolean }) => void;
};
