import { useIsFocused, useRoute } from '@react-navigation/native';
import { skipToken, useQuery } from '@tanstack/react-query';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Loading } from '@/components/Loading';
import { SubmitNotice } from '@/components/SubmitNotice';
import { useOpenRequest } from '@/services/submit/useOpenRequest';
import { isVaultMade } from '@/services/wallets/ownVaults';
import { CreateVaultLayout } from './CreateVaultLayout';
import { InfoScreenWithCenteredImageAndText } from './infoScreens';
import { useShowVault } from './useShowVault';
import { useVaultOfOwner } from './useVaultOfOwner';
import { vaultKindOf } from './vaultKinds';

type CreateVaultStartProps = ComponentProps<typeof InfoScreenWithCenteredImageAndText> & { screenEvent?: string };

/** The first step of a vault's creation. Who has the vault already, and only followed a link, is taken to it. */
export function CreateVaultStart({ screenEvent, ...texts }: CreateVaultStartProps) {
  const { coin, assetType } = vaultKindOf(useRoute().name);
  // Asked anew: it may have been made on another phone, or by a request whose answer was lost.
  const { vault } = useVaultOfOwner(coin, 'cache-and-network');
  const { data: hasVault = false } = useQuery({
    queryKey: ['isVaultMade', vault],
    queryFn: vault ? () => isVaultMade(coin, vault) : skipToken,
    networkMode: 'always',
    gcTime: 0,
  });
  // Words that are written down while an earlier vault can still appear would open nothing.
  const earlier = useOpenRequest(`createVault ${assetType}`);
  const isNotNeeded = useIsFocused() && hasVault;
  const showVault = useEffectEvent(useShowVault());
  useEffect(() => {
    if (isNotNeeded) showVault();
  }, [isNotNeeded]);
  return (
    <CreateVaultLayout
      screenEvent={screenEvent}
      notice={<SubmitNotice submission={earlier} />}
      stickyButtonPropsOuter={earlier.state === 'ready' ? undefined : { disabled: true }}
    >
      {isNotNeeded ? <Loading /> : <InfoScreenWithCenteredImageAndText bodyTextColor="text" {...texts} />}
    </CreateVaultLayout>
  );
}
