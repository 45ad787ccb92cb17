import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const AutomaticPriceAlertsIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
