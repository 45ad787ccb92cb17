import { showBrowserDialog } from '@corvane/platform/alert/browserDialog';
import type { DeviceSettings } from './types';

export const deviceSettings: DeviceSettings = {
  open: async () => {
    showBrowserDialog({
      title: 'Settings',
      text: "Here the phone shows the app's settings.",
      buttons: [{ text: 'Done' }],
      onCancel: () => {},
    });
    return true;
  },
};
