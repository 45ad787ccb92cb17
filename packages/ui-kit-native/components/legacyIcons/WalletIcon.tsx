import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const WalletIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
