import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const MediumPlanningIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
