import { palette } from '../illustrations/pieces/palette';
import { animation, circle, fill, group, path, shapes, steadily, stroke, through, trim } from './drawing';

/** The logo's ring goes round its sprout, whose leaves nod. */
export const loading = animation({ name: 'Loading', width: 200, height: 200, frames: 60 }, [
  shapes('right leaf', [path('M0 0C0 -22 13 -35 35 -35C35 -13 22 0 0 0z'), fill(palette.mandarin)], {
    position: [100, 95],
    rotation: through([0, 0], [30, 14], [60, 0]),
  }),
  shapes('left leaf', [path('M0 0C-25 0 -39 -14 -39 -39C-14 -39 0 -25 0 0z'), fill(palette.ink)], {
    position: [100, 106],
    rotation: through([0, 0], [30, -14], [60, 0]),
  }),
  shapes('stem', [path('M100 139L100 100'), stroke(palette.ink, 14)]),
  shapes('ring', [group([circle(78), trim(0, 76), stroke(palette.ink, 25)])], {
    position: [100, 100],
    rotation: steadily([0, 133], [60, 493]),
  }),
]);
