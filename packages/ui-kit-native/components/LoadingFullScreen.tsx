import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors } from './tokens/Colors';
import { Typography } from './Typography';

/** Covers its parent while something loads. */
export const LoadingFullScreen = () => (
  <View style={[StyleSheet.absoluteFill, { justifyContent: 'center', backgroundColor: Colors.get('darkBlue') }]}>
    <Typography.Header4 foreground="whitestWhite" textAlign="center">
      <FormattedMessage id="gjBiyj" defaultMessage="Loading..." />
    </Typography.Header4>
  </View>
);
