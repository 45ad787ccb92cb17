import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const UkFlagIcon = Icon({ viewBoxSize: 100, IconContentComponent: NotDrawnYet });
