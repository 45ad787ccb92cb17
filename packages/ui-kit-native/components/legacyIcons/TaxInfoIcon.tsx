import { Path } from 'react-native-svg';
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const TaxInfoIcon = themedIcon({
  Old: ({ color }) => (
    <>
      <Path
        d="M7 3.5h18A3.5 3.5 0 0 1 28.5 7v18a3.5 3.5 0 0 1-3.5 3.5H7A3.5 3.5 0 0 1 3.5 25V7A3.5 3.5 0 0 1 7 3.5zM15 10h9M15 16h9M15 22h9"
        stroke={color}
        strokeWidth={1.6}
      />
      <Path
        d="M10 7.4L10.65 9.11L12.47 9.2L11.05 10.34L11.53 12.1L10 11.1L8.47 12.1L8.95 10.34L7.53 9.2L9.35 9.11zM10 13.4L10.65 15.11L12.47 15.2L11.05 16.34L11.53 18.1L10 17.1L8.47 18.1L8.95 16.34L7.53 15.2L9.35 15.11zM10 19.4L10.65 21.11L12.47 21.2L11.05 22.34L11.53 24.1L10 23.1L8.47 24.1L8.95 22.34L7.53 21.2L9.35 21.11z"
        fill={color}
      />
    </>
  ),
  Current: ({ color }) => (
    <>
      <Lines
        color={color}
        d="M14 29H5.5A2.5 2.5 0 0 1 3 26.5v-21A2.5 2.5 0 0 1 5.5 3H18l7 7v4.5M18 3v7h7M7.5 13.5l1.8 1.8 3.2-3.6M16 13.8h3M7.5 20.5l1.8 1.8 3.2-3.6"
      />
      <Lines color={color} d="M17 28.5l1.2-4.4 7.3-7.3a2.25 2.25 0 0 1 3.2 3.2l-7.3 7.3z" />
    </>
  ),
});
