import { ScrollView, View, type ViewProps } from 'react-native';
import { useFocusedFieldInView } from '../ScrollView/useFocusedFieldInView';
import { useTheme } from '../theme/ThemeProvider';

/** As high as its content, which scrolls where a small phone has no room for it. */
export function ModalBox({ children, ...viewProps }: ViewProps) {
  const { palette } = useTheme();
  const far = `0px 25px 25px ${palette.getWithAlpha('black', 0.1)}`;
  const near = `0px 10px 10px ${palette.getWithAlpha('black', 0.04)}`;
  return (
    <View
      {...viewProps}
      style={{
        flexShrink: 1,
        borderRadius: 16,
        backgroundColor: palette.get('backgroundLight'),
        boxShadow: `${far}, ${near}`,
      }}
    >
      <ScrollView
        {...useFocusedFieldInView({})}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={{ flexGrow: 0, borderRadius: 16 }}
      >
        {children}
      </ScrollView>
    </View>
  );
}
