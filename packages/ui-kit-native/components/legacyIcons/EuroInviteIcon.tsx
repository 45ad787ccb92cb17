import { G, Path, Rect } from 'react-native-svg';
import { euroSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

const navy = '#1D4477';
const note = { x: 2.5, y: 10.5, width: 27, height: 13, rx: 1, fill: '#95B0E2', stroke: navy, strokeWidth: 2 };

export const EuroInviteIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <>
      <Rect {...note} transform="rotate(4 16 17)" />
      <G transform="rotate(-8 16 17)">
        <Rect {...note} />
        <Path
          fill="#FFFFFF"
          stroke={navy}
          strokeWidth={2}
          d="M6.5 10.5a4 4 0 0 1-4 4M25.5 10.5a4 4 0 0 0 4 4M6.5 23.5a4 4 0 0 0-4-4M25.5 23.5a4 4 0 0 1 4-4M21 17a5 5 0 1 1-10 0a5 5 0 1 1 10 0"
        />
        <Lines color={navy} width={1.6} d="M23.5 14h1.5M7 20h1.5" />
      </G>
      <Lines color={navy} width={4} d={euroSign} transform="translate(16 17) rotate(-9) scale(0.27)" />
      <Lines color={navy} d="M24.5 3.5v3M23 5h3M17.3 27.3l1.7 2.4M16.9 29.3l2.5-1.7" />
      <Lines color="#1B4577" width={2.6} d="M8.5 6.5v.1M6 28v.1" />
      <Lines color="#1B4577" width={1.8} d="M14.5 4v.1" />
    </>
  ),
});
