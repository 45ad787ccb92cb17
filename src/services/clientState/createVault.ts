import {
  BtcCreateWalletStateDocument,
  type BtcCreateWalletStateQuery,
  EthCreateWalletStateDocument,
  type EthCreateWalletStateQuery,
  MpcCreateWalletStateDocument,
  type MpcCreateWalletStateQuery,
} from '@/graphql/generated/createVault';
import { updateFrom } from './localRecord';

const steps = (prefix: string, names: string[]) =>
  names.map((name) => ({ __typename: 'CreateWalletStep' as const, navState: `${prefix}CreateVault${name}` }));

const bitcoinSteps = steps('BTC', [
  'StartScreen',
  'GettingReady',
  'Headsup',
  'BackupIntro',
  'BackupElements',
  'BackupDesc',
  'KeyMain',
  'KeyMainCheck',
  'KeyMainRecord',
  'KeyMainConfirm',
  'KeyMainSuccess',
  'KeyBackupInfo',
  'KeyBackup',
  'KeyBackupCheck',
  'KeyBackupRecord',
  'KeyBackupConfirm',
  'KeyBackupSuccess',
  'Password',
  'PasswordInfo',
  'PasswordCheck',
  'PasswordRecord',
  'ConfirmPasswordRecord',
  'PasswordSuccess',
  'Final',
]);

const seedSteps = [
  'StartScreen',
  'GettingReady',
  'Headsup',
  'WorryNot',
  'BackupDesc',
  'Key',
  'KeyCheck',
  'KeyRecord',
  'KeySuccess',
  'Reminder',
  'Final',
];

export const initialBtcCreateWallet: BtcCreateWalletStateQuery = {
  BTCCreateWallet: {
    __typename: 'BTCCreateWalletState',
    id: 'BTCCreateWallet',
    password: '',
    stepsUnlocked: bitcoinSteps,
    mainKeypair: null,
    backupKeypair: null,
    mainKeypairConfirmed: false,
    backupKeypairConfirmed: false,
  },
};

const noSeedYet = { biometricSet: false, mainKeypair: null, mainKeypairConfirmed: false, walletDerivationPath: null };

export const initialEthCreateWallet: EthCreateWalletStateQuery = {
  ETHCreateWallet: {
    __typename: 'ETHCreateWalletState',
    id: 'ETHCreateWallet',
    stepsUnlocked: steps('ETH', seedSteps),
    ...noSeedYet,
  },
};

export const initialMpcCreateWallet: MpcCreateWalletStateQuery = {
  MPCCreateWallet: {
    __typename: 'MPCCreateWalletState',
    id: 'MPCCreateWallet',
    stepsUnlocked: steps('MPC', seedSteps),
    ...noSeedYet,
  },
};

export const createVaultMutations = {
  updateBTCCreateWalletState: updateFrom(BtcCreateWalletStateDocument, 'BTCCreateWallet', 'btcCreateWalletStateInput'),
  updateETHCreateWalletState: updateFrom(EthCreateWalletStateDocument, 'ETHCreateWallet', 'ethCreateWalletStateInput'),
  updateMPCCreateWalletState: updateFrom(MpcCreateWalletStateDocument, 'MPCCreateWallet', 'mpcCreateWalletStateInput'),
};
