import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const PassportIcon = Icon({ viewBoxSize: 96, IconContentComponent: NotDrawnYet });
