import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CurrencySwitchIcon = Icon({ viewBoxSize: 18, IconContentComponent: NotDrawnYet });
