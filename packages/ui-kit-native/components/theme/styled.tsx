import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './ThemeProvider';

/** A component whose style follows its props and the theme: `styled(View)(({ theme }) => ({ … }))`. */
export const styled =
  <Props extends { style?: StyleProp<unknown> }>(Component: ComponentType<Props>) =>
  <OwnProps extends object = object>(getStyle: (props: Props & OwnProps & { theme: Theme }) => Props['style']) =>
    function StyledComponent(props: Props & OwnProps) {
      const theme = useTheme();
      return <Component {...props} style={[getStyle({ ...props, theme }), props.style]} />;
    };
