import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const RestoreWallet = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
