import { useState } from 'react';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { LinearLayout } from '@kit/LinearLayout';
import { Modal } from '@kit/Modal';
import { useIsRedesign } from '@kit/theme/RedesignContext';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

type OpenModal = 'plain' | 'withDismissButton';

export function ModalDemo() {
  const isRedesign = useIsRedesign();
  const [openModal, setOpenModal] = useState<OpenModal>();
  const close = () => setOpenModal(undefined);
  return (
    <LibraryPage title="Modals">
      <LinearLayout direction="column" gap={16}>
        <Button onPress={() => setOpenModal('plain')}>Open the modal</Button>
        {!isRedesign && (
          <Button onPress={() => setOpenModal('withDismissButton')}>Open the modal with a dismiss button</Button>
        )}
      </LinearLayout>
      <Modal visible={openModal === 'plain'} onDismiss={close}>
        <Content spacing={16}>
          <LinearLayout direction="column" gap={16}>
            <Typography.Header4 textAlign="center">This is a modal</Typography.Header4>
            <Button onPress={() => {}}>Something</Button>
          </LinearLayout>
        </Content>
      </Modal>
      <Modal visible={openModal === 'withDismissButton'} onDismiss={close}>
        <Content spacing={16}>
          <Typography.Header4 textAlign="center">This is a modal</Typography.Header4>
          <Typography.Header4 textAlign="center">with a dismiss button</Typography.Header4>
        </Content>
      </Modal>
    </LibraryPage>
  );
}
