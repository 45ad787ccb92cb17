import { sampleSheet } from './sampleSheet';

export const PaperBackupBitcoinImageDe = sampleSheet();
export const PaperBackupBitcoinImageEn = sampleSheet();
