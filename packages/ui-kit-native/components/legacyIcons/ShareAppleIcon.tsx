import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ShareAppleIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
