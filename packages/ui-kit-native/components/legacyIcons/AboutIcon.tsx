import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const AboutIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
