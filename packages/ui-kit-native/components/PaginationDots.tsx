import { View, type ViewStyle } from 'react-native';
import { Colors } from './tokens/Colors';

const variants = {
  short: {
    row: { alignItems: 'center' },
    dot: { width: 8, height: 8, borderRadius: 8, backgroundColor: Colors.get('secondaryForest') },
    gap: 8,
    inactiveOpacity: 0.3,
  },
  long: {
    row: { justifyContent: 'space-between', width: '100%' },
    dot: { flex: 1, height: 4, borderRadius: 2, backgroundColor: Colors.get('primaryGreen') },
    gap: 4,
    inactiveOpacity: 0.2,
  },
} satisfies Record<string, { row: ViewStyle; dot: ViewStyle; gap: number; inactiveOpacity: number }>;

type PaginationDotsProps = { pages: readonly unknown[]; activeIndex: number; variant?: keyof typeof variants };

/** Tells which page of a carousel is shown. */
export function PaginationDots({ pages, activeIndex, variant = 'short' }: PaginationDotsProps) {
  const { row, dot, gap, inactiveOpacity } = variants[variant];
  return (
    <View style={[{ flexDirection: 'row', gap }, row]}>
      {pages.map((_, index) => (
        <View key={index} style={[dot, { opacity: index === activeIndex ? 1 : inactiveOpacity }]} />
      ))}
    </View>
  );
}
