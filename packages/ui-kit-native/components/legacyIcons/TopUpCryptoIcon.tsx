import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TopUpCryptoIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
