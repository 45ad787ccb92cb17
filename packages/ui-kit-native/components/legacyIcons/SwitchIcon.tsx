import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SwitchIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
