import { type FeatureFlagsQuery, useFeatureFlagsQuery } from '@/graphql/generated/device';

type FlagName = keyof NonNullable<FeatureFlagsQuery['featureFlags']>;

/** Asked anew each time a screen opens: [loading, on]. */
export function useBooleanFeatureFlag(name: FlagName): [isLoading: boolean, isOn: boolean] {
  const { data, error, loading } = useFeatureFlagsQuery({ fetchPolicy: 'network-only' });
  return [loading, !loading && !error && data?.featureFlags?.[name] === 'on'];
}
