import { useEffect, useEffectEvent } from 'react';
import type { DefaultValues, FieldValues, UseFormReturn } from 'react-hook-form';

/** Gives a form its first values anew whenever their source brings news. What the customer has changed stays. */
export function useRefill<Values extends FieldValues>(
  { reset }: Pick<UseFormReturn<Values>, 'reset'>,
  values: Values,
  source: unknown,
) {
  const refill = useEffectEvent(() => reset(values as DefaultValues<Values>, { keepDirtyValues: true }));
  useEffect(() => refill(), [source]);
}
