import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionTechnologyIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
