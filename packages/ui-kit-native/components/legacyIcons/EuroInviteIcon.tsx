/*
 * Draws two euro banknotes with sparkles around them, in fixed colors. Later elements paint over
 * earlier ones, so the plain back note comes first and the euro sign follows the front note.
 */
import { G, Path, Rect } from 'react-native-svg';
import { euroSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

const navy = '#1D4477';
/**
 * Both notes share these props. Their middle is (16, 17), from 2.5 + 27 / 2 and 10.5 + 13 / 2, and
 * the rotations turn around that point, so keep them in step.
 */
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
          strokeLinejoin="round"
          d="M6.5 10.5a4 4 0 0 1-4 4v-4zM25.5 10.5a4 4 0 0 0 4 4v-4zM6.5 23.5a4 4 0 0 0-4-4v4zM25.5 23.5a4 4 0 0 1 4-4v4zM21 17a5 5 0 1 1-10 0a5 5 0 1 1 10 0"
        />
        <Lines color={navy} width={2} d="M23.6 15h1M7.4 19h1" />
      </G>
      <Lines color={navy} width={4} d={euroSign} transform="translate(16 17) rotate(-9) scale(0.27)" />
      <Lines color={navy} width={2} d="M24.5 2.5v4M22.5 4.5h4M17 26.8l2.2 3.4M16.4 29.4l3.4-2.2" />
      <Lines color="#1B4577" width={4.2} d="M8.5 5.5v.1M6.5 29v.1" />
      <Lines color="#1B4577" width={3.2} d="M15 3.5v.1" />
    </>
  ),
});
