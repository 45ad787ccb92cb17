import { paperBackupSheet } from './PaperBackup/paperBackupSheet';

const title = { text: 'Paper backup', size: 20, y: 44 };
const label = (text: string, y: number) => ({ text, size: 16, y });

export const PaperBackupIconEn = paperBackupSheet({
  id: 'imagery/paper-backup',
  height: 220,
  texts: [title, label('Main key', 64), label('Backup key', 140)],
  grids: [72, 148],
});

export const MainKeyIconEn = paperBackupSheet({
  id: 'imagery/paper-backup/mainkey',
  height: 220,
  texts: [title, label('Main key', 64)],
  grids: [72],
  isDone: true,
});

export const BackupKeyIconEn = paperBackupSheet({
  id: 'imagery/paper-backup/backup-key',
  height: 220,
  texts: [...[title, label('Main Key', 64)].map((text) => ({ ...text, isDimmed: true })), label('Backup key', 146)],
  grids: [72, 154],
  currentStep: 117,
});

export const CompleteIconEn = paperBackupSheet({
  id: 'imagery/paper-backup/complete',
  height: 220,
  texts: [title, label('Main Key', 64), label('Backup Key', 140)],
  grids: [72, 148],
  isDone: true,
});

export const PasswordIconEn = paperBackupSheet({
  id: 'imagery/paper-backup/password',
  height: 272,
  texts: [title, label('Main Key', 64), label('Backup Key', 140), label('Wallet Password', 220)],
  grids: [72, 148],
  passwordBar: 228,
  isDone: true,
});

const ethereumSheet = {
  height: 196,
  texts: [title, label('Ethereum seed ', 68), label('phrase', 87)],
  grids: [104],
};

export const EthPaperBackupIconEn = paperBackupSheet({ id: 'imagery/eth-paper-backup-en', ...ethereumSheet });

export const EthCompleteIconEn = paperBackupSheet({
  id: 'imagery/eth-paper-backup-complete-en',
  ...ethereumSheet,
  isDone: true,
});
