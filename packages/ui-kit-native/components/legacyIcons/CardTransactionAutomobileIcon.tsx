import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionAutomobileIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
