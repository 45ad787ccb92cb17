import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const EthIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
