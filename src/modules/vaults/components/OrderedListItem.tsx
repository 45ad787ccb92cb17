import { View } from 'react-native';
import { Typography } from '@kit/Typography';

export const OrderedListItem = ({ index, text }: { index: number; text: string }) => (
  <View style={{ flexDirection: 'row', gap: 8 }}>
    <View style={{ minWidth: 16 }}>
      <Typography.SmallBody foreground="subtitleText">{`${index}.`}</Typography.SmallBody>
    </View>
    <View style={{ flex: 1 }}>
      <Typography.SmallBody foreground="subtitleText">{text}</Typography.SmallBody>
    </View>
  </View>
);
