import { DeFlagIcon } from '../DeFlagIcon';
import { UkFlagIcon } from '../UkFlagIcon';

export const flagIcons = { DeFlagIcon, UkFlagIcon };
