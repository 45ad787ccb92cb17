import type { ComponentType } from 'react';
import { useTheme } from '../theme/ThemeProvider';
import { ThemeName } from '../tokens/themes';
import { Icon } from './legacyIcon';

type Drawing = ComponentType<{ color: string }>;

/** Makes a medium icon that the old theme draws in its own way. */
export const themedIcon = ({ Old, Current }: Record<'Old' | 'Current', Drawing>) =>
  Icon({
    viewBoxSize: 32,
    IconContentComponent: function Themed({ color }) {
      return useTheme().theme === ThemeName.Old ? <Old color={color} /> : <Current color={color} />;
    },
  });
