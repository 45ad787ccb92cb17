import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SmallWithdrawalIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
