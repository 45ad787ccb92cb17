import { NumberFiveToUpIcon } from '../../illustrations/NumberFiveToUpIcon';
import { NumberFourToUpIcon } from '../../illustrations/NumberFourToUpIcon';
import { NumberOneToUpIcon } from '../../illustrations/NumberOneToUpIcon';
import { NumberOneToUpIconDelete } from '../../illustrations/NumberOneToUpIconDelete';
import { NumberThreeToUpIcon } from '../../illustrations/NumberThreeToUpIcon';
import { NumberThreeToUpIconPartyConfetti } from '../../illustrations/NumberThreeToUpIconPartyConfetti';
import { NumberTwoToUpIcon } from '../../illustrations/NumberTwoToUpIcon';
import { NumberTwoToUpIconCalendar } from '../../illustrations/NumberTwoToUpIconCalendar';

export const stepNumbers = {
  NumberOneToUpIcon,
  NumberOneToUpIconDelete,
  NumberTwoToUpIcon,
  NumberTwoToUpIconCalendar,
  NumberThreeToUpIcon,
  NumberThreeToUpIconPartyConfetti,
  NumberFourToUpIcon,
  NumberFiveToUpIcon,
};
