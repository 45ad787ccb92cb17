import { View } from 'react-native';
import { Colors } from '../tokens/Colors';

type UnderlineProps = { focused: boolean; error: boolean; isValid: boolean };

const colorOf = ({ focused, error, isValid }: UnderlineProps) => {
  if (error) return 'error';
  if (!focused) return 'lightGrey';
  return isValid ? 'successGreen' : 'primaryGreen';
};

export const Underline = (props: UnderlineProps) => (
  <View
    style={{
      height: 2,
      zIndex: 1,
      backgroundColor: Colors.get(colorOf(props)),
      transform: [{ scaleY: props.focused ? 1 : 0.5 }],
    }}
  />
);
