import type { Suggestions } from './types';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

export const suggestions: Suggestions = {
  followKeys: (list) => {
    const document = globalThis.document as Document | undefined;
    const element = list as unknown as HTMLElement;
    const field = document?.activeElement;
    let marked: HTMLElement | undefined;

    const mark = (row?: HTMLElement) => {
      marked?.removeAttribute('id');
      if (marked) marked.style.outline = '';
      marked = row;
      if (!row) return field?.removeAttribute('aria-activedescendant');
      row.id = 'marked-suggestion';
      row.style.outline = 'auto';
      row.scrollIntoView({ block: 'nearest' });
      field?.setAttribute('aria-activedescendant', row.id);
    };
    const onKeyDown = (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (step) {
        const rows = [...element.querySelectorAll<HTMLElement>('[role="button"]')];
        const next = (marked ? rows.indexOf(marked) : -1) + step;
        mark(rows[Math.max(0, Math.min(next, rows.length - 1))]);
      } else if (event.key === 'Enter' && marked) {
        marked.click();
      } else {
        return mark();
      }
      event.preventDefault();
      event.stopPropagation();
    };
    document?.addEventListener('keydown', onKeyDown, true);
    return () => {
      mark();
      document?.removeEventListener('keydown', onKeyDown, true);
    };
  },
};
