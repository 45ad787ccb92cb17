import { partyPopper } from './pieces/partyPopper';
import { stepNumber } from './pieces/stepNumber';

export const NumberFiveToUpIcon = stepNumber({ number: 5, badge: '#FF8C5A', color: '#000000' }, partyPopper);
