import { sampleSheets } from './sampleSheet';

export const [PaperBackupEthereumImageDe, PaperBackupEthereumImageEn] = sampleSheets({
  paper: { y: 44.1, height: 231.8, isCentred: true },
  sections: [{ heading: 'seedPhrase', y: 127 }],
});
