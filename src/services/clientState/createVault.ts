import {
  BtcCreateWalletStateDocument,
  type BtcCreateWalletStateQuery,
  EthCreateWalletStateDocument,
  type EthCreateWalletStateQuery,
  MpcCreateWalletStateDocument,
  type MpcCreateWalletStateQuery,
  type UpdateBtcCreateWalletStateMutationVariables,
  type UpdateEthCreateWalletStateMutationVariables,
  type UpdateMpcCreateWalletStateMutationVariables,
} from '@/graphql/generated/createVault';
import { type LocalMutation, updateRecord } from './localRecord';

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

const updateBTCCreateWalletState: LocalMutation<UpdateBtcCreateWalletStateMutationVariables> = (
  _root,
  variables,
  { client },
) =>
  updateRecord(
    client.cache,
    BtcCreateWalletStateDocument,
    'BTCCreateWallet',
    () => variables.btcCreateWalletStateInput as Partial<BtcCreateWalletStateQuery['BTCCreateWallet']>,
  );

const updateETHCreateWalletState: LocalMutation<UpdateEthCreateWalletStateMutationVariables> = (
  _root,
  variables,
  { client },
) =>
  updateRecord(
    client.cache,
    EthCreateWalletStateDocument,
    'ETHCreateWallet',
    () => variables.ethCreateWalletStateInput as Partial<EthCreateWalletStateQuery['ETHCreateWallet']>,
  );

const updateMPCCreateWalletState: LocalMutation<UpdateMpcCreateWalletStateMutationVariables> = (
  _root,
  variables,
  { client },
) =>
  updateRecord(
    client.cache,
    MpcCreateWalletStateDocument,
    'MPCCreateWallet',
    () => variables.mpcCreateWalletStateInput as Partial<MpcCreateWalletStateQuery['MPCCreateWallet']>,
  );

export const createVaultMutations = {
  updateBTCCreateWalletState,
  updateETHCreateWalletState,
  updateMPCCreateWalletState,
};
