import type { Dialog } from './types';

export const dialog: Dialog = {
  takeFocus: (view) => {
    const element = view as unknown as Partial<HTMLElement>;
    const opener = globalThis.document?.activeElement as HTMLElement | null | undefined;
    if (!element.contains?.(opener ?? null)) element.focus?.({ preventScroll: true });
    return () => opener?.focus({ preventScroll: true });
  },
  onCloseRequest: (listener) => {
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && listener();
    globalThis.document?.addEventListener('keydown', onKeyDown);
    return () => globalThis.document?.removeEventListener('keydown', onKeyDown);
  },
};
