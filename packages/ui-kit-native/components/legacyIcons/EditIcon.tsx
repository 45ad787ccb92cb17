import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const EditIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
