import { Linking } from 'react-native';
import type { DeviceSettings } from './types';

export const deviceSettings: DeviceSettings = {
  open: () =>
    Linking.openSettings().then(
      () => true,
      () => false,
    ),
};
