import { View } from 'react-native';
import { WarningCircle } from '@kit/Icons/WarningCircle';
import { Typography } from '@kit/Typography';

export const InfoNote = ({ title, content }: { title: string; content: string }) => (
  <View style={{ gap: 8 }}>
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Typography.Body fontWeight="semiBold">{title}</Typography.Body>
      <WarningCircle size="S" />
    </View>
    <Typography.SmallBody>{content}</Typography.SmallBody>
  </View>
);
