import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { useFonts } from 'expo-font';
import { Text } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { squareFrame } from './pieces/squareFrame';

export const TransactionOtherIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: function Label({ color, textContent }) {
    useFonts({ 'Lato-Bold': Lato_700Bold });
    return (
      <>
        <Lines color={color} width={2} d={squareFrame} />
        <Text
          x={24}
          y={30}
          fontSize={16}
          fontFamily="Lato-Bold, Lato"
          fontWeight="bold"
          textAnchor="middle"
          fill={color}
        >
          {textContent || 'XXX'}
        </Text>
      </>
    );
  },
});
