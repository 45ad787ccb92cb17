import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const KeyControlIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
