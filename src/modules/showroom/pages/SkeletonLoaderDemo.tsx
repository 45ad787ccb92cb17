import { View } from 'react-native';
import { SkeletonLoader } from '@kit/SkeletonLoader';
import { LibraryPage } from '../LibraryPage';

export const SkeletonLoaderDemo = () => (
  <LibraryPage title="Skeleton Loader">
    <View style={{ flexDirection: 'row', marginBottom: 50 }}>
      <View style={{ marginTop: 10 }}>
        <SkeletonLoader variant="circle" width={50} height={50} />
      </View>
      <View style={{ flex: 1, margin: 10 }}>
        <SkeletonLoader width="100%" height={50} borderRadius={5} />
      </View>
    </View>
    <View style={{ margin: 10, marginBottom: 50 }}>
      <SkeletonLoader width="100%" height={80} borderRadius={5} />
    </View>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10, margin: 10, marginBottom: 50 }}>
      {['left', 'right'].map((side) => (
        <View key={side} style={{ width: 150, flexShrink: 1 }}>
          <SkeletonLoader width="100%" height={30} borderRadius={5} />
        </View>
      ))}
    </View>
    <View style={{ alignItems: 'center', margin: 10 }}>
      <View style={{ margin: 10 }}>
        <SkeletonLoader variant="circle" width={100} height={100} />
      </View>
      <SkeletonLoader width="100%" height={100} borderRadius={5} />
    </View>
  </LibraryPage>
);
