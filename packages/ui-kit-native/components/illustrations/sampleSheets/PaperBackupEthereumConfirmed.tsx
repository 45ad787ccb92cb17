import { sampleSheet } from './sampleSheet';

export const PaperBackupEthereumConfirmedDe = sampleSheet();
export const PaperBackupEthereumConfirmedEn = sampleSheet();
