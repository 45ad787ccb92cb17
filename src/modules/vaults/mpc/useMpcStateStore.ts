import { create } from 'zustand';
import type { SecureStorage } from './createSecureStorage';

type MpcState = { userId: string; deviceId: string; storage?: SecureStorage };

export const emptyMpcState: MpcState = { userId: '', deviceId: '', storage: undefined };

/** What the signed-in customer's MPC vault needs on this phone. */
export const useMpcStateStore = create<MpcState>(() => emptyMpcState);
