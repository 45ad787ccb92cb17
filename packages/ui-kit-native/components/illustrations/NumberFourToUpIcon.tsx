import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const NumberFourToUpIcon = Icon({ viewBoxWidth: 73, viewBoxHeight: 74, IconContentComponent: NotDrawnYet });
