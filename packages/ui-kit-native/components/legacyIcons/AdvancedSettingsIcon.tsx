import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const AdvancedSettingsIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
