import { Icon } from './legacyIcon';
import { FrontWallet } from './pieces/FrontWallet';

export const WalletIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <FrontWallet color={color} />,
});
