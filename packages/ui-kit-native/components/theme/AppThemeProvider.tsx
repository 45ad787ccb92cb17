import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';
import { MD2LightTheme, PaperProvider } from 'react-native-paper';
import { Colors } from '../tokens/Colors';
import { ThemeProvider } from './ThemeProvider';

export const paperTheme = {
  ...MD2LightTheme,
  roundness: Platform.OS === 'android' ? 4 : 0,
  colors: {
    ...MD2LightTheme.colors,
    primary: Colors.get('darkBlue'),
    accent: Colors.get('primaryAccent'),
    background: Colors.get('whitestWhite'),
  },
};

export function PaperThemeProvider({ children }: PropsWithChildren) {
  return <PaperProvider theme={paperTheme}>{children}</PaperProvider>;
}

export function AppThemeProvider({ children }: PropsWithChildren) {
  return (
    <PaperThemeProvider>
      <ThemeProvider>{children}</ThemeProvider>
    </PaperThemeProvider>
  );
}
