import { Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type SelectOption, SelectionList } from '../SelectionList';
import { Colors } from '../tokens/Colors';

type OptionsDialogProps<Value> = {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onSelect: (value: Value) => void;
  onDismiss: () => void;
};

/** A list of options in the middle of the screen; a press takes one and closes it. */
export const OptionsDialog = <Value extends string | number>({
  options,
  value,
  onSelect,
  onDismiss,
}: OptionsDialogProps<Value>) => (
  <Modal transparent animationType="fade" onRequestClose={onDismiss}>
    <View style={{ flex: 1, justifyContent: 'center', paddingHorizontal: 32, paddingVertical: 64 }}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onDismiss}
        style={[StyleSheet.absoluteFill, { backgroundColor: Colors.getWithAlpha('darkGrey', 0.4) }]}
      />
      <ScrollView
        style={{ flexGrow: 0, borderRadius: 16, backgroundColor: Colors.get('whitestWhite') }}
        contentContainerStyle={{ paddingVertical: 8, paddingHorizontal: 16 }}
      >
        <SelectionList options={options} selectedValue={value} onSelect={onSelect} />
      </ScrollView>
    </View>
  </Modal>
);
