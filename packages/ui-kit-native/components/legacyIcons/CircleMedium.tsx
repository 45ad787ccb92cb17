import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CircleMedium = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
