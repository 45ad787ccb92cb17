import { readdirSync } from 'node:fs';
import path from 'node:path';
import * as enumerations from '@corvane/constants/api';

const folder = path.join(__dirname, 'generated');
const exported = readdirSync(folder)
  .filter((file) => file !== 'inputs.ts')
  .flatMap((file) => Object.keys(jest.requireActual<object>(path.join(folder, file))));
const count = (pattern: RegExp) => exported.filter((name) => pattern.test(name)).length;

test('every operation has its document and its hooks, under one name each', () => {
  expect({
    enumerations: Object.keys(enumerations).length,
    documents: count(/Document$/),
    fragments: count(/FragmentDoc$/),
    hooks: count(/^use/),
    names: new Set(exported).size,
  }).toEqual({ enumerations: 40, documents: 176, fragments: 4, hooks: 326, names: 506 });
});

test('runs of capitals and digits are named by the rule', () => {
  expect(exported).toEqual(
    expect.arrayContaining([
      'InitiateUsdcWithdrawalDocument',
      'useConfirmUsdcWithdrawalMutation',
      'useToggleEnableWalletTouchIdModalMutation',
      'useToggleShareQrCodeModalMutation',
      'useUpdateBtcCreateWalletStateMutation',
      'useUpdate3DSecureMutation',
      'useGetOnchainWithdrawalFeeEstimateV2Query',
      'GetCorvane3TermsAndConditionsDocument',
      'ModalsStateDataDocument',
      'useUserQueryQuery',
      'usePortfolioBaselineSnapshotQueryQuery',
    ]),
  );
});
