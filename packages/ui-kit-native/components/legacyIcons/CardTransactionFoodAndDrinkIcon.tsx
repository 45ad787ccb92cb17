import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionFoodAndDrinkIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
