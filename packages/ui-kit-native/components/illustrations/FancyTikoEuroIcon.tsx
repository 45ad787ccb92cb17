import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyTikoEuroIcon = Icon({ viewBoxSize: 192, IconContentComponent: NotDrawnYet });
