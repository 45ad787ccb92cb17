import { partyPopper } from './pieces/partyPopper';
import { stepNumber } from './pieces/stepNumber';

export const NumberThreeToUpIconPartyConfetti = stepNumber({ number: 3, badge: '#FF8C5A' }, partyPopper);
