import { defineMessages } from 'react-intl';

export const buttonLabels = defineMessages({
  next: { id: '9+Ddtu', defaultMessage: 'Next' },
  letsGo: { id: 'wVu1FL', defaultMessage: "Let's go" },
  continue: { id: 'acrOoz', defaultMessage: 'Continue' },
  iUnderstand: { id: '913CBE', defaultMessage: 'I Understand' },
  yesIUnderstand: { id: 'yYUAaY', defaultMessage: 'Yes I Understand' },
  ready: { id: 'ISdg8o', defaultMessage: 'I’m Ready' },
  readyForPassword: { id: 'ZFGR5k', defaultMessage: "I'm ready" },
  gotIt: { id: 'g+ZfxV', defaultMessage: 'Got It' },
  showMe: { id: 'wxEx+u', defaultMessage: 'Show Me' },
  enableBiometrics: { id: 'exZH2m', defaultMessage: 'Enable Biometrics' },
});
