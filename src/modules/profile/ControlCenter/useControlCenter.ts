import { AssetType } from '@corvane/constants/assets';
import { usePersonalInfoQuery } from '@/graphql/generated/user';
import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';
import { useBiometricsV2 } from '@/services/biometrics/useBiometricsV2';
import { useWealthBiometricsCheck } from '@/services/biometrics/useWealthBiometricsCheck';

type Vault = typeof AssetType.BtcVault | typeof AssetType.EthVault;

/** Who the customer is and which vaults there are; a query that fails leaves its part out. */
export function useControlCenter() {
  const info = usePersonalInfoQuery();
  const bitcoin = useBtcWalletByOwnerQuery();
  const ether = useEthWalletByOwnerQuery();
  const { biometryLabel, isBiometricSupported } = useBiometricsV2();
  const check = useWealthBiometricsCheck();

  const hasBtcVault = Boolean(bitcoin.data?.btcWalletByOwner?.receiveAddresses?.length);
  const hasEthVault = Boolean(ether.data?.ethWalletByOwner?.receiveAddresses?.length);
  const openVault = (assetType: Vault) => {
    if (!check.isBiometricsEnrolled()) return check.alertRequireBiometrics(assetType);
    if (!check.hasGivenBiometricsPermission()) return check.alertRequireBiometricsPermission(assetType);
    return check.profileRedirect({ assetType, hasBtcVault, hasEthVault });
  };
  return {
    // What is known stays in sight while it is asked for anew.
    loading: [info, bitcoin, ether].some((query) => query.loading && !query.data),
    firstName: info.data?.user?.meta?.firstName,
    biometryLabel: isBiometricSupported ? biometryLabel : undefined,
    hasBtcVault,
    hasEthVault,
    openVault,
  };
}
