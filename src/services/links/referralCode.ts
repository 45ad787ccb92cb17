import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'REFERRAL_CODE';

export const REFERRAL_CODE_REG_EX = /^[A-Za-z0-9_-]{7,14}$/;

export const setReferralCode = (code: string) => AsyncStorage.setItem(KEY, code);
export const getReferralCode = () => AsyncStorage.getItem(KEY);
export const removeReferralCode = () => AsyncStorage.removeItem(KEY);
