import { Pressable } from 'react-native';
import { Content } from './Content';
import { Success } from './Icons/Success';
import { Paper } from './Paper';
import { type ColorName, Colors } from './tokens/Colors';
import { Typography } from './Typography';

type SelectableBoxProps = { text?: string; isSelected?: boolean; foreground?: ColorName; onPress?: () => void };

export const SelectableBox = ({
  text,
  isSelected = false,
  foreground = 'primaryBlack',
  onPress,
}: SelectableBoxProps) => (
  <Pressable role="checkbox" aria-checked={isSelected} onPress={onPress}>
    <Paper
      borderRadius={8}
      borderStyle="solid"
      borderWidth={1}
      borderColor={isSelected ? 'textLilac' : 'white'}
      backgroundColor={isSelected ? Colors.getWithAlpha('primaryGreen', 0.25) : 'white'}
      margin={16}
      flexDirection="row"
      alignItems="center"
    >
      {isSelected && <Success size="S" color="textLilac" />}
      <Content flexShrink={1} leftSpacing={4} rightSpacing={16}>
        <Typography.SmallBody foreground={isSelected ? 'textLilac' : foreground}>{text}</Typography.SmallBody>
      </Content>
    </Paper>
  </Pressable>
);
