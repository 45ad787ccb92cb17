import { showBrowserDialog } from '@corvane/platform/alert/browserDialog';
import type { Share } from './types';

export const share: Share = {
  shareText: async (text) =>
    showBrowserDialog({ title: 'Share', text, buttons: [{ text: 'Done' }], onCancel: () => {} }),
};
