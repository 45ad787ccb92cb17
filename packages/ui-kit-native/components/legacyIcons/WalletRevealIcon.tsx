import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const WalletRevealIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
