import { useRef } from 'react';
import { type BottomSheetHandle, BottomSheetModalV2 } from '@kit/BottomSheetModalV2';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { AlertBlueGrayIcon } from '@kit/legacyIcons/AlertBlueGrayIcon';
import { List } from '@kit/List';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

export function BottomSheetModalDemo() {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <LibraryPage title="Bottom Sheet Modal V2" contentContainerStyle={{ flex: 1 }}>
      <Button onPress={() => sheet.current?.open()}>Open bottom sheet</Button>
      <BottomSheetModalV2 ref={sheet}>
        <Content flex={1} minWidth="100%">
          <Content leftSpacing={12} rightSpacing={12}>
            <Typography.Header3>Title</Typography.Header3>
          </Content>
          {[1, 2, 3, 4, 5, 6, 7].map((n) => (
            <List.Item
              key={n}
              title={`Item ${n}`}
              description={`Description for item ${n}`}
              titleRight={<AlertBlueGrayIcon size={16} />}
            />
          ))}
        </Content>
      </BottomSheetModalV2>
    </LibraryPage>
  );
}
