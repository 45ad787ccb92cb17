import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';
import { GetStrigaUserDocument, type GetStrigaUserQuery } from '@/graphql/generated/bankingUser';
import { useQueryOnDemand } from '@/services/graphql/useQueryOnDemand';

export type StrigaUser = NonNullable<GetStrigaUserQuery['strigaUser']>;

/** What one screen tells another to load anew; each clears its own flag. */
type AssetRefetchState = { home: boolean; cards: boolean; strigaSwap?: boolean };

/** The banking partner's record of the customer. Nobody loads it before somebody asks. */
function useStrigaOnboarding() {
  const [fetchStrigaUser, fetchStrigaUserMeta] = useQueryOnDemand(GetStrigaUserDocument);
  const [assetRefetchState, setAssetRefetchState] = useState<AssetRefetchState>({ home: false, cards: false });
  return useMemo(
    () => ({ fetchStrigaUser, fetchStrigaUserMeta, assetRefetchState, setAssetRefetchState }),
    [fetchStrigaUser, fetchStrigaUserMeta, assetRefetchState],
  );
}

type StrigaOnboarding = ReturnType<typeof useStrigaOnboarding>;

export const StrigaOnboardingContext = createContext<
  Partial<StrigaOnboarding> & Pick<StrigaOnboarding, 'setAssetRefetchState'>
>({ setAssetRefetchState: () => {} });

export function StrigaOnboardingProviders({ children }: PropsWithChildren) {
  return <StrigaOnboardingContext.Provider value={useStrigaOnboarding()}>{children}</StrigaOnboardingContext.Provider>;
}

export function useExtractStrigaUserFromContext() {
  const { fetchStrigaUser, fetchStrigaUserMeta } = useContext(StrigaOnboardingContext);
  const { data, loading, error } = fetchStrigaUserMeta ?? {};
  return useMemo(() => ({ data, loading, error, fetchStrigaUser }), [data, loading, error, fetchStrigaUser]);
}
