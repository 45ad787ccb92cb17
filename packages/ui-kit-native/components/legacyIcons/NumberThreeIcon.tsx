import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NumberThreeIcon = Icon({ viewBoxSize: 56, IconContentComponent: NotDrawnYet });
