import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const WalletOpenIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
