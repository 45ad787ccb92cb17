/*
 * Draws the white logomark over a cyan bar. The bar comes first so the mark covers it, and it ends
 * at the view box's bottom edge, 65 + 8 = 73.
 */
import { Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';
import { cyan, white } from './pieces/blues';
import { logomark } from './pieces/logomark';

export const FancyLogomarkMoustacheIcon = Icon({
  viewBoxWidth: 52,
  viewBoxHeight: 73,
  IconContentComponent: () => (
    <>
      <Path fill={cyan} d="M6 65h40v8H6z" />
      <Path fill={white} d={logomark} />
    </>
  ),
});
