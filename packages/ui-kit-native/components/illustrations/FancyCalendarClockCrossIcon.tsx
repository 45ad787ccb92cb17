import { CrossBadge } from './pieces/Badges';
import { CalendarWithClock } from './pieces/CalendarWithClock';
import { scene } from './scene';

export const FancyCalendarClockCrossIcon = scene(
  { id: 'calendar-clock-cross' },
  <>
    <CalendarWithClock hasRoomForBadge />
    <CrossBadge x={142} y={143} isHollow />
  </>,
);
