import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyLogomarkIcon = Icon({ viewBoxWidth: 52, viewBoxHeight: 73, IconContentComponent: NotDrawnYet });
