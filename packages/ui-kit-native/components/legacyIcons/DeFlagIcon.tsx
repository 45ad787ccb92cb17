import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const DeFlagIcon = Icon({ viewBoxSize: 100, IconContentComponent: NotDrawnYet });
