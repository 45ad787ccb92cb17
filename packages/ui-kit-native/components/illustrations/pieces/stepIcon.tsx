import { Path, Rect } from 'react-native-svg';
import { picture } from '../picture';
import { paint } from './paint';

/** Makes the icon of a step from its lines, on a disc. */
export const stepIcon = (lines: string) =>
  picture(
    [52, 52],
    <>
      <Rect width={52} height={52} rx={26} fill="#EBEAE6" />
      <Path stroke={paint.ink} strokeWidth={2} d={lines} />
    </>,
  );
