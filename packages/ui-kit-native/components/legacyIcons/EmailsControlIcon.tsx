import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const EmailsControlIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
