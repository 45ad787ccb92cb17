import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const FancyWalletIcon = Icon({ viewBoxSize: 192, IconContentComponent: NotDrawnYet });
