import { resizablePicture } from './picture';
import { Bottle } from './pieces/Bottle';
import { paint } from './pieces/paint';

export const ChampagneBottle = resizablePicture(
  160,
  <Bottle glass={paint.lime} label={paint.paleLime} jets={paint.ink} scribble={paint.grass} />,
);
