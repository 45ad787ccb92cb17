import { useIsFocused, useRoute } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Loading } from '@/components/Loading';
import { CreateVaultLayout } from './CreateVaultLayout';
import { InfoScreenWithCenteredImageAndText } from './infoScreens';
import { useShowVault } from './useShowVault';
import { useVaultOfOwner } from './useVaultOfOwner';
import { vaultKindOf } from './vaultKinds';

type CreateVaultStartProps = ComponentProps<typeof InfoScreenWithCenteredImageAndText> & { screenEvent?: string };

/** The first step of a vault's creation. Who has the vault already, and only followed a link, is taken to it. */
export function CreateVaultStart({ screenEvent, ...texts }: CreateVaultStartProps) {
  // Asked anew: it may have been made on another phone, or by a request whose answer was lost.
  const { hasVault } = useVaultOfOwner(vaultKindOf(useRoute().name).coin, 'cache-and-network');
  const isNotNeeded = useIsFocused() && hasVault;
  const showVault = useEffectEvent(useShowVault());
  useEffect(() => {
    if (isNotNeeded) showVault();
  }, [isNotNeeded]);
  return (
    <CreateVaultLayout screenEvent={screenEvent}>
      {isNotNeeded ? <Loading /> : <InfoScreenWithCenteredImageAndText bodyTextColor="text" {...texts} />}
    </CreateVaultLayout>
  );
}
