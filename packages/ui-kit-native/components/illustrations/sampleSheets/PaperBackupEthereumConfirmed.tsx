import { sampleSheets } from './sampleSheet';

export const [PaperBackupEthereumConfirmedDe, PaperBackupEthereumConfirmedEn] = sampleSheets({
  paper: { y: 72.2, height: 175.6 },
  sections: [{ heading: 'seedPhrase', y: 155.2 }],
  done: [184],
});
