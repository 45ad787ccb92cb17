import { sampleSheets } from './sampleSheet';

export const [PaperBackupBitcoinBackupKeyImageDe, PaperBackupBitcoinBackupKeyImageEn] = sampleSheets({
  paper: { y: 24.2, height: 271.6 },
  sections: [
    { heading: 'mainKey', y: 107.2, isFaded: true },
    { heading: 'backupKey', y: 208 },
  ],
  current: 234.4,
});
