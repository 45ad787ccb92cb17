import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const BurgerMenuIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
