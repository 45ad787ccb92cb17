import type { RouteProp } from '@react-navigation/native';

type Step = { buttonLabel?: string; nextScreenNav?: keyof ETHCreateVaultStackParams; eventScreen?: string } | undefined;

export type ETHCreateVaultStackParams = {
  ETHCreateVaultStartScreen: Step;
  ETHCreateVaultGettingReady: Step;
  ETHCreateVaultHeadsup: Step;
  ETHCreateVaultWorryNot: Step;
  ETHCreateVaultBackupDesc: Step;
  ETHCreateVaultKey: (NonNullable<Step> & { goToFirstWord?: boolean }) | undefined;
  ETHCreateVaultKeyCheck: Step;
  ETHCreateVaultKeyRecord: (NonNullable<Step> & { recordScreenNavState?: keyof ETHCreateVaultStackParams }) | undefined;
  ETHCreateVaultKeySuccess: Step;
  ETHCreateVaultReminder: Step;
  ETHCreateVaultBiometricsIntro: Step;
  ETHCreateVaultFinal: Step;
  ETHCreateVaultDone: Step;
};

export type ETHCreateVaultRoute<Name extends keyof ETHCreateVaultStackParams> = RouteProp<
  ETHCreateVaultStackParams,
  Name
>;
