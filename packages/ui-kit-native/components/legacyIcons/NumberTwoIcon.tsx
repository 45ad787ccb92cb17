import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NumberTwoIcon = Icon({ viewBoxSize: 56, IconContentComponent: NotDrawnYet });
