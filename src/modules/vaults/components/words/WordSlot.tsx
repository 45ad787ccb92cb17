import { View } from 'react-native';
import { type ColorName, Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';

/** A line to be filled with a word. */
export const WordSlot = ({ word, color }: { word: string; color: ColorName }) => (
  <View style={{ minWidth: 80, alignItems: 'center', borderBottomWidth: 2, borderColor: Colors.get(color) }}>
    <Typography.Header4 foreground={color}>{word || ' '}</Typography.Header4>
  </View>
);
