import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColorName, Colors } from './tokens/Colors';

type DividerProps = {
  background?: ColorName;
  /** Without a colour of its own a line is pale. */
  backgroundAlpha?: number;
  flex?: number;
  thin?: boolean;
  thickness?: number;
  style?: StyleProp<ViewStyle>;
};

const lineStyle = ({ background, backgroundAlpha = background ? 1 : 0.25, flex }: DividerProps): ViewStyle => ({
  flex: flex || undefined, // in the browser a 0 would take the line's thickness too
  alignSelf: 'stretch',
  backgroundColor: Colors.getWithAlpha(background ?? 'backgroundDark', backgroundAlpha),
});
const thicknessOf = ({ thin = true, thickness = thin ? 1 : 2 }: DividerProps) => thickness;

const Horizontal = (props: DividerProps) => (
  <View style={[lineStyle(props), { height: thicknessOf(props) }, props.style]} />
);

/** As high as its row; the least height shows it in a column too. */
const Vertical = (props: DividerProps) => (
  <View style={[lineStyle(props), { width: thicknessOf(props), minHeight: 16 }, props.style]} />
);

/** A line between rows or blocks. */
export const Divider = Object.assign((props: DividerProps) => <Horizontal {...props} />, {
  Horizontal,
  Vertical,
  displayName: 'Divider',
});
