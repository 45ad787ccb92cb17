import { sampleSheets } from './sampleSheet';

export const [PaperBackupBitcoinConfirmedImageDe, PaperBackupBitcoinConfirmedImageEn] = sampleSheets({
  paper: { y: 24.2, height: 271.6 },
  sections: [
    { heading: 'mainKey', y: 107.2 },
    { heading: 'backupKey', y: 208 },
  ],
  done: [136, 229.6],
});
