import { useState } from 'react';
import { Content } from '@kit/Content';
import { CrossIcon } from '@kit/legacyIcons/CrossIcon';
import { HomeIcon } from '@kit/legacyIcons/HomeIcon';
import { LinearLayout } from '@kit/LinearLayout';
import { TextInput } from '@kit/TextInput';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const icons = {
  leadingIcon: HomeIcon,
  leadingIconProps: { accessibilityLabel: 'Home' },
  onLeadingIconPress: () => {},
  trailingIcon: CrossIcon,
  trailingIconProps: { accessibilityLabel: 'Cross' },
  onTrailingIconPress: () => {},
};

export function TextInputDemo() {
  const [line, setLine] = useState('');
  const [lines, setLines] = useState('');
  const single = { placeholder: 'Placeholder', value: line, onChangeText: setLine };
  const multi = { placeholder: 'Placeholder', value: lines, onChangeText: setLines, multiline: true, minHeight: 120 };
  return (
    <LibraryPage title="Text Input" spacing={0}>
      <Content spacing={16}>
        <LinearLayout direction="column" gap={32}>
          <TextInput {...single} label="Default input" />
          <TextInput {...single} label="Input with the description" helperText="Some helper text here" />
          <TextInput {...single} label="Input with an error" error="Some error" />
          <TextInput {...single} label="Input with icons" {...icons} />
          <TextInput
            {...single}
            label="Input with trailing content"
            trailingContent={
              <Content spacing={12}>
                <Typography.Body foreground="subtitleText">Some text</Typography.Body>
              </Content>
            }
          />
          <TextInput
            {...single}
            label="Input with leading content"
            leadingContent={
              <Content spacing={12} rightSpacing={0}>
                <Typography.Body>Enter something:</Typography.Body>
              </Content>
            }
          />
          <TextInput
            {...single}
            accessibilityLabel="Input with a custom label"
            label={<Typography.TextInput.Label foreground="info">Input with a custom label</Typography.TextInput.Label>}
          />
          <TextInput {...single} label="Input with custom alignment" textAlign="center" />
          <TextInput {...multi} label="Multiline input" helperText="Some helper text" />
          <TextInput {...multi} label="Multiline input with icons" {...icons} />
          <TextInput {...single} label=" Disabled default input" disabled />
          <TextInput
            {...single}
            label="Disabled input with the description"
            disabled
            helperText="Some helper text here"
          />
          <TextInput {...single} label="Disabled input with an error" disabled error="Some error" />
          <TextInput {...single} label="Disabled input with icons" disabled {...icons} />
          <TextInput {...multi} label="Disabled multiline input" disabled helperText="Some helper text" />
        </LinearLayout>
      </Content>
    </LibraryPage>
  );
}
