import { sampleSheets } from './sampleSheet';

export const [PaperBackupBitcoinPasswordImageDe, PaperBackupBitcoinPasswordImageEn] = sampleSheets({
  paper: { y: 24.2, height: 271.6 },
  sections: [
    { heading: 'mainKey', y: 105, words: 12, isFaded: true },
    { heading: 'backupKey', y: 178, words: 12, isFaded: true },
    { heading: 'password', y: 251, words: 1 },
  ],
  current: 246,
});
