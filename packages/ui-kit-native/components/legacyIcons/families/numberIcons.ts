import { NumberFiveIcon } from '../NumberFiveIcon';
import { NumberFourIcon } from '../NumberFourIcon';
import { NumberOneIcon } from '../NumberOneIcon';
import { NumberThreeIcon } from '../NumberThreeIcon';
import { NumberTwoIcon } from '../NumberTwoIcon';

export const numberIcons = { NumberOneIcon, NumberTwoIcon, NumberThreeIcon, NumberFourIcon, NumberFiveIcon };
