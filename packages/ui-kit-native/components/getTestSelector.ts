import { Platform } from 'react-native';

/** Automation finds an element by its test id on iOS and in the browser, by its accessibility label on Android. */
export const getTestSelector = (testID: string | undefined) =>
  testID ? (Platform.OS === 'android' ? { accessibilityLabel: testID } : { testID }) : {};
