import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const InviteIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
