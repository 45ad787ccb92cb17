import { Pressable } from 'react-native';
import { Content } from './Content';
import { Radio } from './Radio';
import { useTheme } from './theme/ThemeProvider';
import { Typography } from './Typography';

export type SelectOption<Value> = { label: string; value: Value };

type SelectionListProps<Value> = {
  options: readonly SelectOption<Value>[];
  selectedValue?: Value;
  onSelect?: (value: Value) => void;
};

/** Options as rows of radio buttons. */
export function SelectionList<Value extends string | number>({
  options,
  selectedValue,
  onSelect,
}: SelectionListProps<Value>) {
  const { palette } = useTheme();
  return (
    <Content accessibilityRole="radiogroup">
      {options.map(({ label, value }, index) => (
        <Pressable
          key={value}
          accessibilityRole="radio"
          aria-checked={value === selectedValue}
          onPress={() => onSelect?.(value)}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            borderBottomWidth: 1,
            borderColor: index < options.length - 1 ? palette.getWithAlpha('backgroundDark', 0.25) : 'transparent',
          }}
        >
          <Content topMargin={8} rightMargin={4} bottomMargin={8}>
            <Radio checked={value === selectedValue} />
          </Content>
          <Content flex={1}>
            <Typography.Body>{label}</Typography.Body>
          </Content>
        </Pressable>
      ))}
    </Content>
  );
}
