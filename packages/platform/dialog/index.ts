import type { Dialog } from './types';

/** The page below comes within reach a frame or more after a dialog is gone; a slow device takes its time. */
function focusWhenInReach(element: HTMLElement, frames = 20) {
  globalThis.requestAnimationFrame?.(() => {
    if (frames && element.closest('[inert]')) focusWhenInReach(element, frames - 1);
    else element.focus({ preventScroll: true });
  });
}

export const dialog: Dialog = {
  takeFocus: (view) => {
    const element = view as unknown as Partial<HTMLElement>;
    const opener = globalThis.document?.activeElement as HTMLElement | null | undefined;
    if (!element.contains?.(opener ?? null)) element.focus?.({ preventScroll: true });
    return () => opener && focusWhenInReach(opener);
  },
  onCloseRequest: (listener) => {
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && listener();
    globalThis.document?.addEventListener('keydown', onKeyDown);
    return () => globalThis.document?.removeEventListener('keydown', onKeyDown);
  },
};
