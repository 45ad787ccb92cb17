import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardSettingsIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
