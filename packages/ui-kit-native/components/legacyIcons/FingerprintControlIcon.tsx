import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const FingerprintControlIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
