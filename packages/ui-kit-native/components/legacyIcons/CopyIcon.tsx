import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CopyIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
