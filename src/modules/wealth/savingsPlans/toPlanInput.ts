import type { SavingsPlanFormValues } from '../routes';
import { toCents } from './amount';

/** What the API takes of a plan, new or changed. */
export const toPlanInput = ({ amount, interval, startDate, isEnable }: SavingsPlanFormValues) => ({
  amount: toCents(amount),
  executionInterval: interval,
  nextExecutionTimestamp: Date.parse(startDate),
  isEnable,
});
