import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PencilIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
