import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const LimitsControlIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
