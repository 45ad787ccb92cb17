/*
 * Gives themedIcon two drawings of a bell, both in the caller's color.
 */
import { Path } from 'react-native-svg';
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const NotificationSettingsIcon = themedIcon({
  // A bell on a wide foot, with a filled clapper below.
  Old: ({ color }) => (
    <>
      <Lines
        color={color}
        d="M17.9 4.6a1.9 1.9 0 1 1-3.8 0a1.9 1.9 0 1 1 3.8 0M8 21.5v-7a8 8 0 0 1 16 0v7M6 25.5l2-4h16l2 4z"
      />
      <Path fill={color} d="M12.8 27.5h6.4a3.2 2.8 0 0 1-6.4 0z" />
    </>
  ),
  // A ringing bell, its waves mirrored around x 16.
  Current: ({ color }) => (
    <Lines
      color={color}
      d="M5 24h22M16 4v2.7M8.5 24v-9.8a7.5 7.5 0 0 1 15 0V24M12.8 24a3.2 3.2 0 0 0 6.4 0M6.5 9.5a10 10 0 0 1 3-3.7M3.2 8.2a13.5 13.5 0 0 1 4-5M25.5 9.5a10 10 0 0 0-3-3.7M28.8 8.2a13.5 13.5 0 0 0-4-5"
    />
  ),
});
