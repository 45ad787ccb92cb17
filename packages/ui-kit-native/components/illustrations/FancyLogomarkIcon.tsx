/*
 * Draws the logomark in white, using Icon directly with a 52 by 73 view box instead of a scene.
 */
import { Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';
import { white } from './pieces/blues';
import { logomark } from './pieces/logomark';

export const FancyLogomarkIcon = Icon({
  viewBoxWidth: 52,
  viewBoxHeight: 73,
  IconContentComponent: () => <Path fill={white} d={logomark} />,
});
