/*
 * Gives themedIcon two drawings of a phone handset with sound waves. The handset path is written
 * out in both, so a change to its shape has to be made twice.
 */
import { Circle, Path } from 'react-native-svg';
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const ContactInfoIcon = themedIcon({
  // Two waves with flat ends around a filled dot.
  Old: ({ color }) => (
    <>
      <Path
        d="M4.8 5h5.1a1.5 1.5 0 0 1 1.4 1l1.8 4.7a1.5 1.5 0 0 1-.4 1.7l-2 1.7a17 17 0 0 0 7.2 7.2l1.7-2a1.5 1.5 0 0 1 1.7-.4l4.7 1.8a1.5 1.5 0 0 1 1 1.4v5.1a1.8 1.8 0 0 1-1.8 1.8C13.3 29 3 18.7 3 6.8A1.8 1.8 0 0 1 4.8 5zM18.5 8a5.5 5.5 0 0 1 5.5 5.5M18.5 3.5a10 10 0 0 1 10 10"
        stroke={color}
        strokeWidth={1.6}
      />
      <Circle cx={18.7} cy={13.3} r={1.3} fill={color} />
    </>
  ),
  // Three waves with round ends, all centred on (17.5, 14.5).
  Current: ({ color }) => (
    <Lines
      color={color}
      d="M4.8 5h5.1a1.5 1.5 0 0 1 1.4 1l1.8 4.7a1.5 1.5 0 0 1-.4 1.7l-2 1.7a17 17 0 0 0 7.2 7.2l1.7-2a1.5 1.5 0 0 1 1.7-.4l4.7 1.8a1.5 1.5 0 0 1 1 1.4v5.1a1.8 1.8 0 0 1-1.8 1.8C13.3 29 3 18.7 3 6.8A1.8 1.8 0 0 1 4.8 5zM17.5 11a3.5 3.5 0 0 1 3.5 3.5M17.5 7a7.5 7.5 0 0 1 7.5 7.5M17.5 3A11.5 11.5 0 0 1 29 14.5"
    />
  ),
});
