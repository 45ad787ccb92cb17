import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ContactSupportIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
