import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const HatWandIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
