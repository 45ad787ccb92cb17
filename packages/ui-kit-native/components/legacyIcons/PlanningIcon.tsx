import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PlanningIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
