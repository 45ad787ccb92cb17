import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TopUpIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
