/*
 * Fills a rectangle with a bitmap through an SVG pattern, sized by the props or by the screen
 * width.
 */
import Svg, { Defs, Image, Pattern, Rect, Use } from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { bitmap } from './FancySplashImage/bitmap';

/**
 * A zero or empty value counts as omitted, because the fallbacks use ||.
 */
type FancySplashImageProps = { width?: string | number; height?: string | number; viewBox?: string };

/** Half as large on a narrow phone. */
export function FancySplashImage({ width, height, viewBox }: FancySplashImageProps) {
  // The pattern scale is about 1/273 by 1/263, turning image units into fractions of the Rect. A
  // 136-wide image thus covers half of it, which is just what the smaller default view box shows.
  const [defaultWidth, defaultHeight] = dimensions.hasSmallWidth() ? ['136', '131'] : ['273', '263'];
  return (
    <Svg
      width={width || defaultWidth}
      height={height || defaultHeight}
      viewBox={viewBox || `0 0 ${defaultWidth} ${defaultHeight}`}
    >
      <Rect width={273} height={263} fill="url(#pattern0)" />
      <Defs>
        <Pattern id="pattern0" patternContentUnits="objectBoundingBox" width={1} height={1}>
          <Use href="#image0" transform="scale(.00366 .0038)" />
        </Pattern>
        <Image id="image0" width={defaultWidth} height={defaultHeight} href={bitmap} />
      </Defs>
    </Svg>
  );
}
