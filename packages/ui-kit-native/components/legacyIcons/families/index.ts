import { fancyIllustrations } from './fancyIllustrations';
import { flagIcons } from './flagIcons';
import { icons18 } from './icons18';
import { icons20 } from './icons20';
import { icons28 } from './icons28';
import { mediumIcons } from './mediumIcons';
import { numberIcons } from './numberIcons';
import { piggyIllustrations } from './piggyIllustrations';
import { plantIcons } from './plantIcons';
import { smallIcons } from './smallIcons';
import { stepNumbers } from './stepNumbers';
import { tinyIcons } from './tinyIcons';
import { transactionIcons } from './transactionIcons';

/** Every icon and picture of the earlier design, family by family. */
export const legacyIconFamilies = {
  tinyIcons,
  icons18,
  icons20,
  smallIcons,
  icons28,
  mediumIcons,
  plantIcons,
  transactionIcons,
  numberIcons,
  piggyIllustrations,
  flagIcons,
  fancyIllustrations,
  stepNumbers,
};
