import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const KeyIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
