import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const DeleteIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
