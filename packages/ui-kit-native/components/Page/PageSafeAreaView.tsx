import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ColorName, Colors } from '../tokens/Colors';

type PageSafeAreaViewProps = ViewProps & { background?: ColorName; roomAtTop?: number };

export function PageSafeAreaView({ background, roomAtTop = 0, ...viewProps }: PageSafeAreaViewProps) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <View
      {...viewProps}
      style={{
        flex: 1,
        paddingTop: Math.max(0, top - roomAtTop),
        paddingBottom: bottom,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: background && Colors.get(background),
      }}
    />
  );
}
