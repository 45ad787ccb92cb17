import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const BankAccountIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
