import { Share as NativeShare } from 'react-native';
import type { Share } from './types';

export const share: Share = { shareText: async (message) => void (await NativeShare.share({ message })) };
