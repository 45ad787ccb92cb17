import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ReceiveSalaryIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
