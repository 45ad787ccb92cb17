import { Icon } from '../legacyIcons/legacyIcon';
import { NotDrawnYet } from '../legacyIcons/NotDrawnYet';

export const NumberThreeToUpIconPartyConfetti = Icon({
  viewBoxWidth: 73,
  viewBoxHeight: 74,
  IconContentComponent: NotDrawnYet,
});
