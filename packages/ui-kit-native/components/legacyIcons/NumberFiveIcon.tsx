import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NumberFiveIcon = Icon({ viewBoxSize: 56, IconContentComponent: NotDrawnYet });
