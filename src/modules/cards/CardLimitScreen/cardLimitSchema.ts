import type { IntlShape } from 'react-intl';
import { number, object } from 'yup';
import type { UpdateStrigaCardLimitsInput } from '@/graphql/generated/inputs';

export type CardLimits = UpdateStrigaCardLimitsInput;

/** In the order of the form. */
export const limitLabels: Record<keyof CardLimits, string> = {
  dailyPurchase: 'Daily purchase',
  dailyWithdrawal: 'Daily withdrawal',
  dailyOverallPurchase: 'Daily overall purchase',
  weeklyPurchase: 'Weekly purchase',
  weeklyWithdrawal: 'Weekly withdrawal',
  weeklyOverallPurchase: 'Weekly overall purchase',
  monthlyPurchase: 'Monthly purchase',
  monthlyWithdrawal: 'Monthly withdrawal',
  monthlyOverallPurchase: 'Monthly overall purchase',
  transactionPurchase: 'Transaction purchase',
  transactionWithdrawal: 'Transaction withdrawal',
};
export const limitNames = Object.keys(limitLabels) as (keyof CardLimits)[];

/** One record from what each limit is to have. */
export const forEachLimit = <Value>(make: (name: keyof CardLimits) => Value) =>
  Object.fromEntries(limitNames.map((name) => [name, make(name)])) as Record<keyof CardLimits, Value>;

export const cardLimitSchema = ({ formatMessage }: IntlShape) =>
  object(
    forEachLimit((limit) => {
      const name = limitLabels[limit];
      return number()
        .typeError(formatMessage({ id: 'FdCteJ', defaultMessage: '{name} must be a number' }, { name }))
        .required(formatMessage({ id: 'NCZgjv', defaultMessage: '{name} is required' }, { name }))
        .min(0, formatMessage({ id: '0gNuhb', defaultMessage: '{name} must be a positive number' }, { name }));
    }),
  );
