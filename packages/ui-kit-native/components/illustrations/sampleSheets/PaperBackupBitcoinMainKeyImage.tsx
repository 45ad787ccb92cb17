import { sampleSheet } from './sampleSheet';

export const PaperBackupBitcoinMainKeyImageDe = sampleSheet();
export const PaperBackupBitcoinMainKeyImageEn = sampleSheet();
