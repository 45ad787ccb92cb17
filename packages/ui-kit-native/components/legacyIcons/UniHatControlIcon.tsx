import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const UniHatControlIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
