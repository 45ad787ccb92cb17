import { Address, NETWORK, OutScript, TEST_NETWORK } from '@scure/btc-signer';
import { buildEnvironmentName } from '@corvane/constants/environment';

/** Fixed by the build: a later switch of the configuration must not send real coins. */
export const getNetwork = () => (buildEnvironmentName === 'production' ? NETWORK : TEST_NETWORK);

/** What pays to an address. */
export const scriptOfAddress = (address: string) => OutScript.encode(Address(getNetwork()).decode(address));
