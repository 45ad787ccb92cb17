import { Content } from '@kit/Content';
import { BottomSheetModal } from '@kit/BottomSheetModal';
import { ListItem } from '@kit/ListItem';
import { Typography } from '@kit/Typography';
import { useBottomSheetActionsContext, useBottomSheetActionsModal } from '@/services/modals/useBottomSheetActionsModal';

/** A list of actions from below. The pressed action closes it, or leaves it open. */
export function BottomSheetActionsModal() {
  const { isOpen, title, items } = useBottomSheetActionsContext();
  const { closeBottomSheetActionModal } = useBottomSheetActionsModal();
  return (
    <BottomSheetModal visible={isOpen} onClose={closeBottomSheetActionModal}>
      {title !== '' && (
        <Content windowHorizontalInset topSpacing={16} bottomSpacing={8}>
          <Typography.SmallBody accessibilityRole="header">{title}</Typography.SmallBody>
        </Content>
      )}
      {items.map(({ leftIcon, rightIcon, title: itemTitle, description, onPress }, index) => (
        <ListItem
          key={index}
          icon={leftIcon}
          title={itemTitle}
          description={description || undefined}
          titleRightIcon={rightIcon}
          onPress={onPress}
        />
      ))}
    </BottomSheetModal>
  );
}
