import { sampleSheet } from './sampleSheet';

export const PaperBackupBitcoinBackupKeyImageDe = sampleSheet();
export const PaperBackupBitcoinBackupKeyImageEn = sampleSheet();
