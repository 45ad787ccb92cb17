import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionEntertainmentIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
