import { Colors } from '../tokens/Colors';
import { palette } from '../illustrations/pieces/palette';
import { animation, fill, group, path, shapes, stroke, through, trim } from './drawing';

const yellow = Colors.get('warning');
const ring = through([0, 0], [4, 7], [8, -7], [12, 7], [16, -7], [20, 7], [24, -7], [28, 0], [60, 0]);
const sound = (name: string, line: string, delay: number) =>
  shapes(name, [path(line), trim(0, 100), stroke(palette.ink, 6)], {
    opacity: through([0, 100], [delay, 100], [delay + 6, 0], [delay + 14, 100], [60, 100]),
  });

/** A banana that rings like a telephone. */
export const banana = animation({ name: 'Banana', width: 480, height: 270, frames: 60 }, [
  shapes(
    'banana',
    [
      group([path('M-70 -34C-50 22 4 50 66 46'), stroke(palette.ink, 4)]),
      group([path('M-96 -62C-100 -76 -82 -82 -76 -70L-72 -56L-92 -52z'), fill(palette.ink), stroke(palette.ink, 5)]),
      group([path('M88 46C96 44 100 54 94 60L84 62z'), fill(palette.ink), stroke(palette.ink, 5)]),
      group([
        path(
          'M-92 -52C-96 18 -40 82 44 80C62 80 80 74 90 62C96 54 94 46 84 46C20 42 -46 14 -72 -56C-76 -64 -92 -62 -92 -52z',
        ),
        fill(yellow),
        stroke(palette.ink, 5),
      ]),
    ],
    { position: [240, 130], rotation: ring },
  ),
  sound('near left', 'M112 60C100 76 98 98 106 116', 8),
  sound('far left', 'M88 44C70 68 66 104 80 132', 14),
  sound('near right', 'M350 120C366 132 376 150 376 172', 8),
  sound('far right', 'M362 92C388 108 404 138 404 172', 14),
]);
