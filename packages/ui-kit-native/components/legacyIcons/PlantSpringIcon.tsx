import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PlantSpringIcon = Icon({ viewBoxSize: 40, IconContentComponent: NotDrawnYet });
