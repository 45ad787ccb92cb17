import { AppState } from 'react-native';

/** Runs the listener each time that the customer comes back to the app. The result ends that. */
export function onReturnToApp(listener: () => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
