import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionClothingIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
