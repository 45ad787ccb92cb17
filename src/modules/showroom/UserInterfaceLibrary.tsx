import { StackActions, useNavigation } from '@react-navigation/native';
import { createStack } from '@/services/navigation/createStack';
import { FlatList } from 'react-native';
import { Divider } from '@kit/Divider';
import { List } from '@kit/List';
import { Page } from '@kit/Page';
import { useIsRedesign } from '@kit/theme/RedesignContext';
import { type UserInterfaceLibraryItem, userInterfaceLibraryItems } from './userInterfaceLibraryItems';

export function UserInterfaceLibraryComponent({
  onItemPress,
}: {
  onItemPress?: (item: UserInterfaceLibraryItem) => void;
}) {
  const { goBack } = useNavigation();
  const isRedesign = useIsRedesign();
  return (
    <Page.WithAppbar title="UI Showroom" solidStatusBar statusBarForeground="dark" waitForRender onBackPress={goBack}>
      <FlatList
        data={userInterfaceLibraryItems}
        keyExtractor={({ key }) => key}
        renderItem={({ item, index }) => (
          <>
            {!isRedesign && <Divider />}
            <List.Item
              title={item.label}
              description={item.description}
              divider={index < userInterfaceLibraryItems.length - 1}
              onPress={onItemPress && (() => onItemPress(item))}
            />
          </>
        )}
      />
    </Page.WithAppbar>
  );
}

/** Every press opens a new page with fresh state. */
export function UserInterfaceLibraryContainer() {
  const { dispatch } = useNavigation();
  return <UserInterfaceLibraryComponent onItemPress={({ key }) => dispatch(StackActions.push(key))} />;
}

/** The developer's showroom of the UI kit. */
export const UserInterfaceLibraryStack = createStack<Record<string, undefined>>({
  UserInterfaceLibrary: UserInterfaceLibraryContainer,
  ...Object.fromEntries(userInterfaceLibraryItems.map(({ key, component }) => [key, component])),
});

export { UserInterfaceLibraryStack as UserInterfaceLibrary };
