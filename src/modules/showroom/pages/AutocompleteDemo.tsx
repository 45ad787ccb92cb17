import { useState } from 'react';
import { Autocomplete } from '@kit/Autocomplete';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';
import { fruits } from './fruits';

const options = fruits.slice(0, 9);

export function AutocompleteDemo() {
  const [text, setText] = useState('');
  return (
    <LibraryPage title="Autocomplete">
      <Section caption="Autocomplete—Fruit">
        <Autocomplete
          label="Fruit"
          placeholder="Select fruit"
          notFoundLabel="Fruit wasn't found"
          options={options}
          value={text}
          onChangeText={setText}
        />
      </Section>
    </LibraryPage>
  );
}
