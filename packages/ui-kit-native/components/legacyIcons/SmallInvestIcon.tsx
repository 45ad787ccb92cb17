import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SmallInvestIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
