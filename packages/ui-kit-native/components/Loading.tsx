import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { Typography } from './Typography';

export const Loading = () => (
  <View>
    <Typography.Header4 foreground="darkBlue" textAlign="center">
      <FormattedMessage id="gjBiyj" defaultMessage="Loading..." />
    </Typography.Header4>
  </View>
);
