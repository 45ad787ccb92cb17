import type { Alert } from './types';

export const alert: Alert = {
  show: (title, message, buttons, { cancelable = true } = {}) => {
    if (!('document' in globalThis)) return;
    const dialog = document.createElement('dialog');
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message);
    dialog.style.cssText =
      'border:0;border-radius:14px;padding:20px;width:270px;font:15px/1.4 sans-serif;text-align:center;color:#232323';
    const heading = document.createElement('strong');
    heading.textContent = title;
    const body = document.createElement('p');
    body.textContent = message;
    dialog.append(heading, body);
    for (const { text, onPress } of buttons) {
      const button = document.createElement('button');
      button.textContent = text;
      button.style.cssText = 'margin:4px;padding:12px 20px;border:0;border-radius:12px;background:#eee;font:inherit';
      button.onclick = () => {
        dialog.remove();
        onPress?.();
      };
      dialog.append(button);
    }
    dialog.oncancel = (event) => {
      if (cancelable) dialog.remove();
      else event.preventDefault();
    };
    document.body.append(dialog);
    dialog.showModal();
  },
};
