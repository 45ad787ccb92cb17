/*
 * Gives themedIcon two drawings of a person, both in the caller's color.
 */
import { Circle } from 'react-native-svg';
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const PersonalInfoIcon = themedIcon({
  // A face with long hair inside a ring. The ring reaches 15.175 from the centre, stroke included,
  // so it stays within 16.
  Old: ({ color }) => (
    <>
      <Circle cx={16} cy={16} r={14.375} stroke={color} strokeWidth={1.6} />
      <Lines
        color={color}
        width={1.3}
        d="M16 6.2c-4.3 0-6.2 3-6.2 7 0 3.3-.6 5.4-1.7 7.3 1.3.7 2.8 1 4.4 1M16 6.2c4.3 0 6.2 3 6.2 7 0 3.3.6 5.4 1.7 7.3-1.3.7-2.8 1-4.4 1M12.3 12.6c2.7-.2 5-1.2 6.3-3 .3 1.5.8 2.4 1.6 3 0 3.7-1.7 6.3-4.2 6.3s-4.1-2.6-3.7-6.3zM13.6 18.3v3.2c0 1.5-6 2-7.6 4.7M18.4 18.3v3.2c0 1.5 6 2 7.6 4.7"
      />
    </>
  ),
  // A head in profile facing right, left open at the neck.
  Current: ({ color }) => (
    <Lines
      color={color}
      width={1.3}
      d="M20.37 29.28v-3.6h2.9a2.8 2.8 0 0 0 2.8-2.8v-1.2l-.9-.9 .9-.9v-1.3l1.5-.6a.8.8 0 0 0 .4-1.1l-2.4-4.5A10.8 10.8 0 0 0 15 2 10.9 10.9 0 0 0 4.1 12.9c0 4.2 2.1 7 4.1 9.2a5 5 0 0 1 1.25 3.3v3.87"
    />
  ),
});
