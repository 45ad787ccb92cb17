import { Platform } from 'react-native';
import type { AuthenticationPrompt } from '@corvane/platform/keychain/types';
import { currentIntl } from '@/services/clientState/currentIntl';

export type BiometryTexts = {
  iosAuthenticationPrompt?: string;
  androidBiometryTitle?: string;
  androidBiometrySubTitle?: string;
  androidBiometryDescription?: string;
  androidBiometryCancel?: string;
};

const standingTexts = (): BiometryTexts => {
  const { formatMessage } = currentIntl();
  const required = formatMessage({ id: 'jUKaDx', defaultMessage: 'Authentication required' });
  return {
    iosAuthenticationPrompt: required,
    androidBiometryTitle: 'Corvane',
    androidBiometrySubTitle: required,
    androidBiometryDescription: formatMessage({
      id: '+nhkhR',
      defaultMessage: 'Your sensitive data protected by your device authentication.',
    }),
  };
};

let textsInForce: BiometryTexts | undefined;

export const setBiometryTexts = (texts: BiometryTexts) => void (textsInForce = texts);
export const resetBiometryTexts = () => void (textsInForce = undefined);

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
export const currentPrompt = () => toPrompt(textsInForce ?? standingTexts());
export const standingPrompt = () => toPrompt(standingTexts());
