import { palette } from '../illustrations/pieces/palette';
import { animation, circle, fill, group, path, shapes, stroke, through, trim } from './drawing';

const rays = [0, 45, 90, 135, 180, 225, 270, 315].map((rotation) =>
  group([path('M0 -56L0 -68')], { position: [75, 75], rotation }),
);

export const transactionSuccess = animation({ name: 'Transaction success', width: 150, height: 150, frames: 45 }, [
  shapes('tick', [path('M56 77L69 90L95 62'), trim(0, through([12, 0], [26, 100])), stroke(palette.paper, 9)]),
  shapes('disc', [circle(44), fill(palette.leaf)], {
    position: [75, 75],
    scale: through([0, 0], [12, 110], [18, 100]),
  }),
  shapes('rays', [
    ...rays,
    trim(through([20, 0], [40, 100]), through([14, 0], [30, 100])),
    stroke(palette.mandarin, 4),
  ]),
]);
