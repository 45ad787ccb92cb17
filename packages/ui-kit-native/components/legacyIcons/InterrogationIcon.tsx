import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const InterrogationIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
