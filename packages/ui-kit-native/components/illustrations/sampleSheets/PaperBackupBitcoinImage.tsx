import { sampleSheets } from './sampleSheet';

export const [PaperBackupBitcoinImageDe, PaperBackupBitcoinImageEn] = sampleSheets({
  paper: { y: 24.2, height: 271.6, isCentred: true },
  sections: [
    { heading: 'mainKey', y: 105, words: 12 },
    { heading: 'backupKey', y: 178, words: 12 },
    { heading: 'password', y: 251, words: 1 },
  ],
});
