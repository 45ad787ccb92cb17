import { sampleSheet } from './sampleSheet';

export const PaperBackupBitcoinPasswordImageDe = sampleSheet();
export const PaperBackupBitcoinPasswordImageEn = sampleSheet();
