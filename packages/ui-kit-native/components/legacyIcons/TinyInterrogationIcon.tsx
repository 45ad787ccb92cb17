import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TinyInterrogationIcon = Icon({ viewBoxSize: 16, IconContentComponent: NotDrawnYet });
