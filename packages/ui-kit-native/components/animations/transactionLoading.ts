import { palette } from '../illustrations/pieces/palette';
import { animation, circle, fill, group, shapes, steadily, stroke, through, trim } from './drawing';

const dot = (x: number, delay: number) =>
  group([circle(5), fill(palette.ink)], {
    position: [x, 50],
    scale: through([0, 100], [delay, 100], [delay + 10, 60], [delay + 20, 100], [60, 100]),
  });

export const transactionLoading = animation({ name: 'Transaction in progress', width: 100, height: 100, frames: 60 }, [
  shapes('dots', [dot(34, 6), dot(50, 14), dot(66, 22)]),
  shapes('arc', [circle(42), trim(0, 28), stroke(palette.leaf, 9)], {
    position: [50, 50],
    rotation: steadily([0, 0], [60, 360]),
  }),
  shapes('track', [circle(42, [50, 50]), stroke(palette.paleLeaf, 9)]),
]);
