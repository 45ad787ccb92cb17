import { View } from 'react-native';
import { Typography } from './Typography';

export const Loading = () => (
  <View>
    <Typography.Header4 foreground="darkBlue" textAlign="center">
      Loading...
    </Typography.Header4>
  </View>
);
