import type { RouteProp } from '@react-navigation/native';

type Step = { buttonLabel?: string; nextScreenNav?: string } | undefined;

export type MPCCreateVaultStackParams = {
  MPCCreateVaultStartScreen: Step;
  MPCCreateVaultGettingReady: Step;
};

export type MPCCreateVaultRoute<Name extends keyof MPCCreateVaultStackParams> = RouteProp<
  MPCCreateVaultStackParams,
  Name
>;
