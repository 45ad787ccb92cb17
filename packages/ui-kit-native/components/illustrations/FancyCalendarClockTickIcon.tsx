import { TickBadge } from './pieces/Badges';
import { CalendarWithClock } from './pieces/CalendarWithClock';
import { scene } from './scene';

export const FancyCalendarClockTickIcon = scene(
  { id: 'calendar-clock-tick' },
  <>
    <CalendarWithClock hasRoomForBadge />
    <TickBadge x={142} y={143} isHollow />
  </>,
);
