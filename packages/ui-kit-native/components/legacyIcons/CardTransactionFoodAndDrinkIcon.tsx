/*
 * Draws a spoon crossed with a fork, each made upright around x 0 and then turned by 45 degrees.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

/**
 * The fork handle breaks from y 14 to 20, so the spoon seems to pass over it.
 */
export const CardTransactionFoodAndDrinkIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M7 1.5C7 6.5 4 10.5 0 10.5S-7 6.5-7 1.5-4-12 0-12 7-3.5 7 1.5zM0 10.5V45M-3.5 3.5c.7 1.5 1.7 2.5 3 3M-3.8-1v-1.5"
        transform="translate(12 12) rotate(-45)"
      />
      <Lines
        color={color}
        width={2}
        d="M-6-8V0a6 6 0 0 0 12 0v-8M-2-8v6M2-8v6M0 6v8M0 20v25"
        transform="translate(36 12) rotate(45)"
      />
    </>
  ),
});
