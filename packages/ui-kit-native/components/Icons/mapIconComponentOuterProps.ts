import type { LegacyIconProps } from '../legacyIcons/legacyIcon';
import type { ColorName } from '../tokens/Colors';
import { IconSize } from './IconSize';

/** Lets a registry icon stand where an icon of the earlier design is expected. */
export const mapIconComponentOuterProps = ({ color }: Omit<LegacyIconProps, 'color'> & { color?: ColorName }) => ({
  size: IconSize.S,
  color,
});
