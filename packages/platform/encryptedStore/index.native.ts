import { createMMKV } from 'react-native-mmkv';
import type { OpenEncryptedStore } from './types';

export const openEncryptedStore: OpenEncryptedStore = (id, encryptionKey) => {
  const store = createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  return {
    get: (key) => store.getString(key) ?? null,
    set: (key, value) => store.set(key, value),
    getAllKeys: () => store.getAllKeys(),
    remove: (key) => void store.remove(key),
  };
};
