import { Pressable, View } from 'react-native';
import { Checkbox } from '@kit/Checkbox';
import { Typography } from '@kit/Typography';

type CheckboxWithLabelProps = { label: string; checked: boolean; onPress: () => void; disabled?: boolean };

export const CheckboxWithLabel = ({ label, checked, onPress, disabled = false }: CheckboxWithLabelProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: 16 }}>
    <Checkbox aria-label={label} checked={checked} onPress={onPress} disabled={disabled} />
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} disabled={disabled} style={{ flex: 1 }}>
      <Typography.SmallBody>{label}</Typography.SmallBody>
    </Pressable>
  </View>
);
