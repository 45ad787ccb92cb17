import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { FrontWallet } from './pieces/FrontWallet';

const blue = '#5A85D7';

export const RestoreWallet = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <>
      <FrontWallet color={blue} />
      <Circle cx={24} cy={24} r={8} fill="#FFFFFF" />
      <Circle cx={24} cy={24} r={5} stroke={blue} strokeWidth={1.4} />
      <Lines color={blue} width={1.4} d="M24 26.3A2.3 2.3 0 1 0 21.7 24M20.7 23.2l1 1 1-1" />
    </>
  ),
});
