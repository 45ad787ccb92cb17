import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TrashBinIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
