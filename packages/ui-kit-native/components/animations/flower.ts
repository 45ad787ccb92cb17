import { palette } from '../illustrations/pieces/palette';
import { animation, circle, fill, group, path, shapes, stroke, through } from './drawing';

const frames = 90;
const sway = through([0, 0], [22, 4], [68, -4], [frames, 0]);
const petal = 'M0 -14C-30 -30 -30 -66 0 -76C30 -66 30 -30 0 -14z';
const leaf = 'M0 0C16 -30 46 -38 74 -28C62 0 34 12 0 0z';

/** A flower that sways, its petals opening one after another. */
export const flower = animation({ name: 'Flower', width: 327, height: 327, frames }, [
  shapes(
    'blossom',
    [
      group([circle(19), fill(palette.leaf), stroke(palette.ink, 4)]),
      ...[0, 1, 2, 3, 4, 5].map((index) =>
        group([path(petal), fill(index % 2 ? palette.paleMandarin : palette.mandarin), stroke(palette.ink, 4)], {
          rotation: index * 60,
          scale: through([0, 100], [10 + index * 8, 100], [20 + index * 8, 84], [36 + index * 8, 100], [frames, 100]),
        }),
      ),
    ],
    { position: [163.5, 112], rotation: sway },
  ),
  shapes(
    'stem',
    [
      group([path(leaf), fill(palette.leaf), stroke(palette.ink, 4)], { position: [0, -46] }),
      group([path(leaf), fill(palette.leaf), stroke(palette.ink, 4)], { position: [0, -26], scale: [-100, 100] }),
      group([path('M0 0C-6 -60 6 -110 0 -176'), stroke(palette.ink, 7)]),
    ],
    { position: [163.5, 288] },
  ),
  shapes('ground', [path('M92 290L235 290'), stroke(palette.paleLeaf, 7)]),
]);
