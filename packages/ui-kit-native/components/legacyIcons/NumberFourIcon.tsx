import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NumberFourIcon = Icon({ viewBoxSize: 56, IconContentComponent: NotDrawnYet });
