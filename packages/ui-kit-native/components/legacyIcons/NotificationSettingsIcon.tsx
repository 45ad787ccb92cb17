import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NotificationSettingsIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
