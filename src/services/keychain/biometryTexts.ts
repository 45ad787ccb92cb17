import { Platform } from 'react-native';
import type { AuthenticationPrompt } from '@corvane/platform/keychain/types';

export type BiometryTexts = {
  iosAuthenticationPrompt?: string;
  androidBiometryTitle?: string;
  androidBiometrySubTitle?: string;
  androidBiometryDescription?: string;
  androidBiometryCancel?: string;
};

const standingTexts: BiometryTexts = {
  iosAuthenticationPrompt: 'Authentication required',
  androidBiometryTitle: 'Corvane',
  androidBiometrySubTitle: 'Authentication required',
  androidBiometryDescription: 'Your sensitive data protected by your device authentication.',
};

let textsInForce = standingTexts;

export const setBiometryTexts = (texts: BiometryTexts) => void (textsInForce = texts);
export const resetBiometryTexts = () => void (textsInForce = standingTexts);

const toPrompt = (texts: BiometryTexts): AuthenticationPrompt =>
  Platform.OS === 'ios'
    ? { title: texts.iosAuthenticationPrompt }
    : {
        title: texts.androidBiometryTitle ?? texts.iosAuthenticationPrompt,
        subtitle: texts.androidBiometrySubTitle,
        description: texts.androidBiometryDescription,
        cancel: texts.androidBiometryCancel,
      };

/** What the next biometric prompt says. */
export const currentPrompt = () => toPrompt(textsInForce);
export const standingPrompt = () => toPrompt(standingTexts);
