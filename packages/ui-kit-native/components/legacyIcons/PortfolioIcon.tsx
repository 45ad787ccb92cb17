import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const PortfolioIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M12 20.2v-7.7C12 6.5 9 2.1 4.8 2.1H1.5C1.7 8.8 5.5 12.9 12 13.5M12 17.7C12 12 14.5 8 18.8 8H22c-.2 5.8-3.7 9.6-10 9.7"
    />
  ),
});
