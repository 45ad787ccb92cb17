import { Unit } from '@corvane/constants/currencies';
import { type ApiAmount, readAmount } from '@corvane/utils/readAmount';

/** An entry's amount as orders name it: in the smallest unit and without its sign. Nothing for a unit that isn't known. */
export const smallestAmount = (amount?: ApiAmount | null) => readAmount(amount, Unit.SMALLEST)?.replace('-', '');
