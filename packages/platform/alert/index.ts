import { showBrowserDialog } from './browserDialog';
import type { Alert } from './types';

export const alert: Alert = {
  show: (title, message, buttons, { cancelable = true } = {}) => {
    if (!('document' in globalThis)) return;
    const onCancel = cancelable ? () => {} : undefined;
    showBrowserDialog({ role: 'alertdialog', title, text: message, buttons, onCancel });
  },
};
