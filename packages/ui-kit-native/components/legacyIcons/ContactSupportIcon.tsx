/*
 * Gives themedIcon two quite different pictures for the same icon.
 */
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const ContactSupportIcon = themedIcon({
  // A speech bubble with its tail at the lower left.
  Old: ({ color }) => (
    <Lines
      color={color}
      d="M16 4.5c7.5 0 13 4.5 13 10.5s-5.5 10.5-13 10.5c-1.6 0-3.1-.2-4.5-.6L4.8 28l1.8-5.4C4.3 20.7 3 18 3 15 3 9 8.5 4.5 16 4.5z"
    />
  ),
  // A headset, with the microphone arm running down from the right ear.
  Current: ({ color }) => (
    <Lines
      color={color}
      d="M5.5 17.3V15a10.5 10.5 0 0 1 21 0v2.3M8.5 17.3v7H7a3 3 0 0 1-3-3v-1a3 3 0 0 1 3-3zM23.5 17.3v7H25a3 3 0 0 0 3-3v-1a3 3 0 0 0-3-3zM26 24.2a4 4 0 0 1-4 4h-3.5M15 26.7h2a1.5 1.5 0 0 1 0 3h-2a1.5 1.5 0 0 1 0-3z"
    />
  ),
});
