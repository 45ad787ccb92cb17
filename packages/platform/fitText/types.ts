import type { RefCallback } from 'react';
import type { Text } from 'react-native';

/** For the ref of a text with `adjustsFontSizeToFit`, where the system doesn't see to that itself. */
export type FitText = RefCallback<Text> | undefined;
