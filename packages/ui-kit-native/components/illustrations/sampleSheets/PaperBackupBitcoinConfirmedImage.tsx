import { sampleSheet } from './sampleSheet';

export const PaperBackupBitcoinConfirmedImageDe = sampleSheet();
export const PaperBackupBitcoinConfirmedImageEn = sampleSheet();
