import type { Theme } from '@kit/theme/theme';
import type { ColorName } from '@kit/tokens/Colors';

export type SampleItem = { share: number };

const itemsOf = (...shares: number[]): SampleItem[] => shares.map((share) => ({ share }));
const repeat = (times: number, share: number) => Array.from({ length: times }, () => share);

export const getStandardData = () => itemsOf(20, 20, 20, 20, 5, 10, 5);
export const getInverseColorsData = () => itemsOf(60, 40, 20);
export const inverseColors = ['#08CDA3', '#f43368', '#f4c133'];
export const getCustomLabelData = () => itemsOf(40, 60, 20, 20, 30);
export const getManyOverlapsData = () => itemsOf(5, 4, 3, 5, 7, 10, 15, 10, 30, 5, 15, 4, 3, 2, 1, 20, 40, 181);
export const getManySmallItemsData = () =>
  itemsOf(
    50,
    ...repeat(7, 5),
    ...repeat(5, 1),
    ...repeat(6, 5),
    ...repeat(5, 1),
    ...repeat(7, 5),
    30,
    ...repeat(4, 5),
    30,
    50,
  );

/** The opacity of an item: 1 for the first, then less by equal steps. Every item stays above `lowestAlpha`. */
export const getItemColorAlpha = (index: number, count: number, lowestAlpha = 0.3) =>
  index && count ? 1 - (index * (1 - lowestAlpha)) / count : 1;

export const getChartColors = (
  data: readonly SampleItem[],
  palette: Theme['palette'],
  colorName: ColorName = 'primaryGreen',
) => data.map((_, index) => palette.getWithAlpha(colorName, getItemColorAlpha(index, data.length)));

export const getChartValues = (data: readonly SampleItem[]) => data.map(({ share }) => share);
