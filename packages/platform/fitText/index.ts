import type { Text } from 'react-native';
import type { FitText } from './types';

const fitted = new WeakSet<Text>();

export const fitText: FitText = (text) => {
  if (!text || fitted.has(text)) return;
  const element = text as unknown as Partial<HTMLElement>;
  const { clientWidth = 0, scrollWidth = 0, style } = element;
  if (!style || !clientWidth || scrollWidth <= clientWidth) return;
  const fontSize = parseFloat(getComputedStyle(element as HTMLElement).fontSize);
  style.fontSize = `${(fontSize * clientWidth) / (scrollWidth + 1)}px`; // widths come rounded
  fitted.add(text);
};
