import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const InterestIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
