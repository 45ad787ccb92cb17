import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const WalletsIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
