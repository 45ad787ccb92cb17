import { Colors } from '../tokens/Colors';
import { palette } from '../illustrations/pieces/palette';
import { animation, circle, fill, path, shapes, stroke, through, trim } from './drawing';

export const transactionFailed = animation({ name: 'Transaction failed', width: 80, height: 80, frames: 40 }, [
  shapes('first stroke', [path('M28 28L52 52'), trim(0, through([10, 0], [18, 100])), stroke(palette.paper, 7)]),
  shapes('second stroke', [path('M52 28L28 52'), trim(0, through([16, 0], [24, 100])), stroke(palette.paper, 7)]),
  shapes('disc', [circle(36), fill(Colors.get('error'))], {
    position: [40, 40],
    scale: through([0, 0], [10, 108], [15, 100]),
    rotation: through([24, 0], [28, -6], [32, 5], [36, 0]),
  }),
]);
