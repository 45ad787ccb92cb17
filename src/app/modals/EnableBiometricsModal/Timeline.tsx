import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Circle } from '@kit/Icons/Circle';
import { Colors } from '@kit/tokens/Colors';

const Segment = ({ isEmpty }: { isEmpty: boolean }) => (
  <View style={{ flex: 1, width: 1, backgroundColor: isEmpty ? undefined : Colors.get('middleGrey') }} />
);

type RowProps = { title: ReactNode; index: number; isLast: boolean };

const Row = ({ title, index, isLast }: RowProps) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <View style={{ alignItems: 'center' }}>
      <Segment isEmpty={index === 0} />
      <Circle size="XS" color="subtitleText" />
      <Segment isEmpty={isLast} />
    </View>
    <View style={{ flex: 1, paddingVertical: 12 }}>{title}</View>
  </View>
);

/** Steps, joined by one line from the first dot to the last. */
export const Timeline = ({ items = [] }: { items?: { title: ReactNode }[] }) => (
  <View style={{ width: '100%' }}>
    {items.map(({ title }, index) => (
      <Row key={index} title={title} index={index} isLast={index + 1 === items.length} />
    ))}
  </View>
);
