import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const AlertIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
