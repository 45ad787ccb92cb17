import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyShieldIcon = Icon({ viewBoxSize: 192, IconContentComponent: NotDrawnYet });
