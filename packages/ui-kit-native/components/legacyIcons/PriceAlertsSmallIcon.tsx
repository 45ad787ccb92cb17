import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PriceAlertsSmallIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
