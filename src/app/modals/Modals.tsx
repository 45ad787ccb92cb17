import { memo } from 'react';
import { RequestPushNotificationsModal } from '@/services/push/RequestPushNotificationsModal';
import { AboutWalletModal } from './AboutWalletModal';
import { BottomSheetActionsModal } from './BottomSheetActionsModal';
import { EnableBiometricsModal } from './EnableBiometricsModal/EnableBiometricsModal';
import { EnableNotificationsModal } from './EnableNotificationsModal';
import { EnableWalletTouchIDModal } from './EnableWalletTouchIDModal';
import { EthWalletNotInDeviceModal } from './EthWalletNotInDeviceModal';
import { FeatureFlagDisabledModal } from './FeatureFlagDisabledModal';
import { GenericModal } from './GenericModal';
import { LostDevicePairingModal } from './LostDevicePairingModal';
import { ShareQRCodeModal } from './ShareQRCodeModal';

/** What any signed-in screen can open. Each follows its own state; of two open ones the later lies on top. */
export const Modals = memo(function Modals() {
  return (
    <>
      <EnableNotificationsModal />
      <RequestPushNotificationsModal />
      <EnableWalletTouchIDModal />
      <LostDevicePairingModal />
      <EthWalletNotInDeviceModal />
      <FeatureFlagDisabledModal />
      <BottomSheetActionsModal />
      <AboutWalletModal />
      <ShareQRCodeModal />
      <EnableBiometricsModal />
      <GenericModal />
    </>
  );
});
