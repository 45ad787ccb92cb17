import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PriceAlertIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
