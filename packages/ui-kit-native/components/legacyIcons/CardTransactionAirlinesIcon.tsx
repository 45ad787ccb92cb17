import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionAirlinesIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
