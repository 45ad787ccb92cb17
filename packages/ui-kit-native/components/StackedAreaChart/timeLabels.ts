import type { IntlShape } from 'react-intl';

const DAY = 24 * 60 * 60 * 1000;

const formats = {
  time: { hour: 'numeric', minute: '2-digit' },
  'day-time': { day: 'numeric', month: 'short', hour: 'numeric', minute: '2-digit' },
  day: { day: 'numeric', month: 'short' },
  month: { month: 'short', year: 'numeric' },
  year: { year: 'numeric' },
} as const;

export type LabelMode = keyof typeof formats;

/** How exactly the labels of a stretch of time tell it. */
export function resolveLabelMode(firstX: number, lastX: number): LabelMode {
  const days = (lastX - firstX) / DAY;
  if (days <= 1.5) return 'time';
  if (days <= 3) return 'day-time';
  if (days <= 300) return 'day';
  return days <= 3 * 366 ? 'month' : 'year';
}

export const formatLabel = (x: number, mode: LabelMode, formatDate: IntlShape['formatDate']) =>
  formatDate(x, formats[mode]);

/** A calendar year with the indexes of its first and last row. */
export type YearTick = { tick: string; startIndex: number; endIndex: number };

export function getYearTicks(xValues: readonly number[]): YearTick[] {
  const ticks: YearTick[] = [];
  for (const [index, x] of xValues.entries()) {
    const tick = String(new Date(x).getFullYear());
    const current = ticks.at(-1);
    if (current?.tick === tick) current.endIndex = index;
    else ticks.push({ tick, startIndex: index, endIndex: index });
  }
  return ticks;
}

/** As many ticks as there is room for, evenly picked. */
export const reduceTicks = (ticks: readonly YearTick[], count: number) =>
  ticks.length <= count
    ? ticks
    : Array.from({ length: count }, (_, index) => ticks[Math.floor(((index + 0.5) * ticks.length) / count)]).filter(
        (tick) => tick !== undefined,
      );
