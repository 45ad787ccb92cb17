import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform } from 'react-native';
import { useKeyboardInfo } from './useKeyboardInfo';

/**
 * Ends at the top of the open keyboard. On Android too: a window that reaches under the system's bars isn't made smaller
 * by it. There a closed one is reported as high as the status bar, which would leave an empty strip.
 */
export function AboveKeyboard({ behavior = 'padding', ...viewProps }: KeyboardAvoidingViewProps) {
  const { isKeyboardOpened } = useKeyboardInfo();
  const isEnabled = Platform.OS !== 'android' || isKeyboardOpened;
  return <KeyboardAvoidingView behavior={behavior} enabled={isEnabled} {...viewProps} />;
}
