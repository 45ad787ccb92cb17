import { sampleSheets } from './sampleSheet';

export const [PaperBackupBitcoinMainKeyImageDe, PaperBackupBitcoinMainKeyImageEn] = sampleSheets({
  paper: { y: 24.2, height: 271.6 },
  sections: [{ heading: 'mainKey', y: 107.2 }],
  done: [131.2],
});
