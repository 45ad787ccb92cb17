import { type FeatureFlagsQuery, useFeatureFlagsQuery } from '@/graphql/generated/device';
import { cachedThenFresh } from '@/graphql/hookOptions';

type FlagName = keyof NonNullable<FeatureFlagsQuery['featureFlags']>;

/** Asked anew each time a screen opens, and known until there is another answer: [loading, on]. */
export function useBooleanFeatureFlag(name: FlagName): [isLoading: boolean, isOn: boolean] {
  const { data, loading } = useFeatureFlagsQuery(cachedThenFresh);
  return [loading, data?.featureFlags?.[name] === 'on'];
}
