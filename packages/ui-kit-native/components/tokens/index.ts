export { Colors, colors, ColorsRedesign } from './Colors';
export { Media } from './Media';
export { Alphas, Spacing, Transitions } from './Spacing';
export { darkTheme, defaultTheme, ThemeName } from './themes';
export * from './transactions';
