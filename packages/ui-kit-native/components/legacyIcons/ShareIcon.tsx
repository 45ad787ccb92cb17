import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ShareIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
