import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const StarIcon = Icon({ viewBoxSize: 28, IconContentComponent: NotDrawnYet });
