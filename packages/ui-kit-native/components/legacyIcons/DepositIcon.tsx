import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const DepositIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
