import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const WithdrawalIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
