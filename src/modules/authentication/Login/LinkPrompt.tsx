import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import { Modal } from '@kit/Modal';
import { TextInput } from '@kit/TextInput';
import { openLink } from '@/services/links/openLink';

type LinkPromptProps = { visible: boolean; onClose: () => void };

/** Lets a developer follow a link as if it came from outside. */
export function LinkPrompt({ visible, onClose }: LinkPromptProps) {
  const [link, setLink] = useState('corvane://');
  const open = () => {
    onClose();
    openLink(link);
  };
  return (
    <Modal visible={visible} onDismiss={onClose}>
      <View style={{ padding: 24, gap: 16 }}>
        <TextInput label="Link" value={link} autoCapitalize="none" onChangeText={setLink} onSubmitEditing={open} />
        <Button size="M" onPress={open}>
          Open
        </Button>
      </View>
    </Modal>
  );
}
