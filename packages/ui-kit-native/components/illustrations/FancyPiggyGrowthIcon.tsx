import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyPiggyGrowthIcon = Icon({ viewBoxSize: 64, IconContentComponent: NotDrawnYet });
