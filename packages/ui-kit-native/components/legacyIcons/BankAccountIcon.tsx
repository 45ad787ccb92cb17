/*
 * Draws a bank front as filled shapes.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

/**
 * Under even-odd, overlaps would cut holes, so roof, pillars and slab only meet, at y 9 and 16.
 */
export const BankAccountIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      fill={color}
      fillRule="evenodd"
      d="M12 2l9.5 5.3A.9.9 0 0 1 21 9H3a.9.9 0 0 1-.5-1.7zM12 4.1L6.9 7h10.2zM5 9h2v7H5zM9 9h2v7H9zM13 9h2v7h-2zM17 9h2v7h-2zM4 16h16a1 1 0 0 1 0 2H4a1 1 0 0 1 0-2zM3 20h18a1 1 0 0 1 0 2H3a1 1 0 0 1 0-2z"
    />
  ),
});
