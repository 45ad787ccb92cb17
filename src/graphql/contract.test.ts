import * as createVault from './generated/createVault';
import * as modals from './generated/modals';
import * as user from './generated/user';

test('documents and hooks are named by the rule, runs of capitals and digits included', () => {
  expect(Object.keys({ ...createVault, ...modals, ...user })).toEqual(
    expect.arrayContaining([
      'UpdateBtcCreateWalletStateDocument',
      'useUpdateEthCreateWalletStateMutation',
      'useUpdateMpcCreateWalletStateMutation',
      'useToggleEnableWalletTouchIdModalMutation',
      'useToggleShareQrCodeModalMutation',
      'ModalsStateDataDocument',
      'useWealthStateQuery',
      'useUserQueryQuery',
      'useUserQueryLazyQuery',
      'useUserFirstNameQueryQuery',
      'GetCorvane3TermsAndConditionsDocument',
    ]),
  );
});
