/*
 * Places the shared CalendarWithClock drawing in a scene without a disc.
 */
import { CalendarWithClock } from './pieces/CalendarWithClock';
import { scene } from './scene';

export const FancyStandingOrderIcon = scene({ id: 'calendar-clock' }, <CalendarWithClock />);
