type Range = readonly [from: number, to: number];

/** Maps a value to pixels, and pixels back to a value. */
export type Scale = { (value: number): number; invert: (position: number) => number };

export const linearScale = ([from, to]: Range, [start, end]: Range): Scale => {
  const perUnit = (end - start) / (to - from);
  return Object.assign((value: number) => start + (value - from) * perUnit, {
    invert: (position: number) => from + (perUnit ? (position - start) / perUnit : 0),
  });
};
