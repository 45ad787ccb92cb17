import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const QRIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
