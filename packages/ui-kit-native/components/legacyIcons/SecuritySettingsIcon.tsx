import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SecuritySettingsIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
