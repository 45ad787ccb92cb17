import { CurrencySwitchIcon } from '../CurrencySwitchIcon';

export const icons18 = { CurrencySwitchIcon };
