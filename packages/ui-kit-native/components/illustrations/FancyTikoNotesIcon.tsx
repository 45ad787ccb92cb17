import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyTikoNotesIcon = Icon({ viewBoxSize: 192, IconContentComponent: NotDrawnYet });
