import type { FitText } from './types';

export const fitText: FitText = undefined;
