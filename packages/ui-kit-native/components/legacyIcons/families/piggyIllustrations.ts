import { FancyPiggyGrowthIcon } from '../../illustrations/FancyPiggyGrowthIcon';

export const piggyIllustrations = { FancyPiggyGrowthIcon };
