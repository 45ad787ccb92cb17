import { useState } from 'react';
import { LinearLayout } from '@kit/LinearLayout';
import { Select } from '@kit/Select';
import { LibraryPage } from '../LibraryPage';
import { fruits } from './fruits';

export function SelectDemo() {
  const [fruit, setFruit] = useState<string>();
  const select = { options: fruits, value: fruit, onChange: setFruit };
  return (
    <LibraryPage title="Select">
      <LinearLayout direction="column" gap={32}>
        <Select {...select} label="Default select" />
        <Select {...select} label="Select with a placeholder" placeholder="Please select a fruit" />
        <Select
          {...select}
          label="Select with a help text"
          placeholder="Please select a fruit"
          helperText="Some help to select a right fruit"
        />
        <Select
          {...select}
          label="Select with an error"
          placeholder="Please select a fruit"
          error="Some selection error here"
        />
        <Select {...select} label="Disabled select" placeholder="Cannot select with this one" disabled />
      </LinearLayout>
    </LibraryPage>
  );
}
