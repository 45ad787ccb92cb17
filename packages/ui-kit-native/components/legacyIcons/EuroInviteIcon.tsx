import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const EuroInviteIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
