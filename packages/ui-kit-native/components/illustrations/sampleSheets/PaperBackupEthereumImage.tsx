import { sampleSheet } from './sampleSheet';

export const PaperBackupEthereumImageDe = sampleSheet();
export const PaperBackupEthereumImageEn = sampleSheet();
