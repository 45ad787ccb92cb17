import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const GrowthIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
