import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionEthereumIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
