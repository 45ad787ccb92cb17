import type { Unit } from '@corvane/constants/currencies';
import { money } from '@corvane/utils/money';

type ListedAmount = { valueString?: string | null; currency?: string | null; unit?: string | null };

/** An entry's amount as orders name it: in the smallest unit and without its sign. Nothing for a unit that isn't known. */
export function smallestAmount(amount?: ListedAmount | null) {
  try {
    const { valueString, currency, unit } = amount ?? {};
    const given = { value: valueString ?? '', currency: currency ?? '', unit: unit as Unit };
    return money.convertAmount(given, 'smallest').valueString.replace('-', '');
  } catch {
    return undefined;
  }
}
