import { paperBackupSheet } from './PaperBackup/paperBackupSheet';

const title = [
  { text: 'Papier-', size: 16, y: 32 },
  { text: 'Sicherheitskopie', size: 16, y: 51 },
];
const label = (text: string, y: number) => ({ text, size: 14, y });

export const PaperBackupIconDe = paperBackupSheet({
  id: 'imagery/de/paper-backup',
  height: 220,
  texts: [...title, label('Hauptschlüssel', 75), label('Backupschlüssel', 151)],
  grids: [83, 159],
});

export const MainKeyIconDe = paperBackupSheet({
  id: 'imagery/de/paper-backup/mainkey',
  height: 220,
  texts: [...title, label('Hauptschlüssel', 75)],
  grids: [88],
  isDone: true,
});

export const BackupKeyIconDe = paperBackupSheet({
  id: 'imagery/de/paper-backup/backup-key',
  height: 220,
  texts: [
    ...[...title, label('Hauptschlüssel', 75)].map((text) => ({ ...text, isDimmed: true })),
    label('Backupschlüssel', 151),
  ],
  grids: [83, 162],
  currentStep: 129,
});

export const CompleteIconDe = paperBackupSheet({
  id: 'imagery/de/paper-backup/complete',
  height: 220,
  texts: [...title, label('Hauptschlüssel', 75), label('Backupschlüssel', 151)],
  grids: [88, 164],
  isDone: true,
});

export const PasswordIconDe = paperBackupSheet({
  id: 'imagery/de/paper-backup/password',
  height: 272,
  texts: [...title, label('Hauptschlüssel', 75), label('Backupschlüssel', 151), label('Wallet-Passwort', 234)],
  grids: [88, 164],
  passwordBar: 244,
  isDone: true,
});

const ethereumSheet = { height: 196, texts: [...title, label('Ethereum-Phrase', 79)], grids: [88] };

export const EthPaperBackupIconDe = paperBackupSheet({ id: 'imagery/eth-paper-backup-de', ...ethereumSheet });

export const EthCompleteIconDe = paperBackupSheet({
  id: 'imagery/eth-paper-backup-complete-de',
  ...ethereumSheet,
  isDone: true,
});
