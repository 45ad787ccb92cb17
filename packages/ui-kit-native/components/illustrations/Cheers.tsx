import { G } from 'react-native-svg';
import { pictureByScreenWidth } from './picture';
import { Bottle } from './pieces/Bottle';
import { paint } from './pieces/paint';

export const Cheers = pictureByScreenWidth(
  327,
  <G transform={`scale(${327 / 160})`}>
    <Bottle glass={paint.sage} label={paint.blue} jets={paint.night} scribble={paint.orange} ring={paint.lilac} />
  </G>,
);
