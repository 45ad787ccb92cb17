import { View } from 'react-native';
import { Paper } from '@kit/Paper';
import { type ColorName, Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';

type KeyWordDisplayProps = {
  word: string;
  position: number;
  numberOfItems: number;
  width: number;
  height: number;
  /** Draws a line under the word, which may still be missing. */
  lineColor?: ColorName;
};

/** One word of a phrase on a card, and its place in the phrase. */
export const KeyWordDisplay = ({ word, position, numberOfItems, width, height, lineColor }: KeyWordDisplayProps) => (
  <View accessible style={{ flex: 1, alignItems: 'center', gap: 24, paddingTop: 4 }}>
    <Paper
      elevation={1}
      borderRadius={12}
      background="whitestWhite"
      width={width}
      height={height}
      alignItems="center"
      justifyContent="center"
    >
      <View style={lineColor && { minWidth: 80, borderBottomWidth: 2, borderColor: Colors.get(lineColor) }}>
        <Typography.Header4
          accessibilityRole="text"
          textAlign="center"
          foreground={lineColor}
          maxFontSizeMultiplier={1.6}
        >
          {word || ' '}
        </Typography.Header4>
      </View>
    </Paper>
    <Typography.Body fontWeight="bold">
      {position + 1}
      <Typography.SmallBody foreground="subtitleText">{` / ${numberOfItems}`}</Typography.SmallBody>
    </Typography.Body>
  </View>
);
