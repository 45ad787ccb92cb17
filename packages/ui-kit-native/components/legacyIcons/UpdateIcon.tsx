import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const UpdateIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
