import { Linking } from 'react-native';
import type { DeviceSettings } from './types';

export const deviceSettings: DeviceSettings = { open: () => void Linking.openSettings().catch(() => {}) };
