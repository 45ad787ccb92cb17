import { palette } from '../illustrations/pieces/palette';
import { tavoMark } from '../illustrations/pieces/tavoMark';
import { animation, fill, path, shapes, stroke, through } from './drawing';

/** The leaf of the earlier brand's mark sways on its stem. */
export const tavoLogo = animation({ name: 'Tavo logo', width: 64, height: 64, frames: 60 }, [
  shapes('leaf', [path(tavoMark.leaf), fill(palette.mandarin)], {
    position: [26, 22],
    anchor: [26, 22],
    rotation: through([0, 0], [15, -12], [45, 12], [60, 0]),
  }),
  shapes('stem', [path(tavoMark.stem.replace('V42', 'L26 42')), stroke(palette.ink, 9)]),
]);
