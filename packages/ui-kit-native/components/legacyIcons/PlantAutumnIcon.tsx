import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const PlantAutumnIcon = Icon({ viewBoxSize: 40, IconContentComponent: NotDrawnYet });
