/*
 * Draws a receipt with a torn lower edge and a second sheet behind it.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

/**
 * The bars at x 15 and 17 touch at width 2 and read as one thick bar.
 */
export const CardTransactionDefaultIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M7 10h25v33l-4.2-3-4.1 3-4.2-3-4.2 3-4.1-3L7 43zM11.5 26h6M11.5 30.5h15.5M11.5 35h10M13.5 6V4H41v33.5h-5"
      />
      <Path stroke={color} strokeWidth={2} d="M11.5 14v8M15 14v8M17 14v8M20.5 14v8M24 14v8M27.5 14v8" />
    </>
  ),
});
