import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const AdjustNetworkFee = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
