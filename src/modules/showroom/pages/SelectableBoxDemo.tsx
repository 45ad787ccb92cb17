import { useState } from 'react';
import { LinearLayout } from '@kit/LinearLayout';
import { SelectableBox } from '@kit/SelectableBox';
import { LibraryPage } from '../LibraryPage';

export function SelectableBoxDemo() {
  const [isFirstSelected, setIsFirstSelected] = useState(false);
  const [isSecondSelected, setIsSecondSelected] = useState(true);
  return (
    <LibraryPage title="SelectableBox">
      <LinearLayout direction="column" gap={16}>
        <SelectableBox
          text="Unselected box"
          isSelected={isFirstSelected}
          onPress={() => setIsFirstSelected(!isFirstSelected)}
        />
        <SelectableBox
          text="Selected box"
          isSelected={isSecondSelected}
          onPress={() => setIsSecondSelected(!isSecondSelected)}
        />
      </LinearLayout>
    </LibraryPage>
  );
}
