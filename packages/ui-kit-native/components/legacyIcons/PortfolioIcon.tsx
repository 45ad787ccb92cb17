import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PortfolioIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
