import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const NationalIdIcon = Icon({ viewBoxSize: 96, IconContentComponent: NotDrawnYet });
