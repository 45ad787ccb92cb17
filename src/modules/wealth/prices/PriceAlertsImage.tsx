import { Circle, Path, Rect } from 'react-native-svg';
import { outline, palette } from '@kit/illustrations/pieces/palette';
import { SvgImage } from '@kit/illustrations/SvgImage';

/** A phone that shows a rising price and rings its bell. */
export const PriceAlertsImage = ({ height }: { height: number }) => (
  <SvgImage height={height} viewBoxWidth={240} viewBoxHeight={240}>
    <Circle cx={120} cy={124} r={100} fill={palette.mint} />
    <Rect x={66} y={30} width={104} height={186} rx={18} fill={palette.paper} {...outline} />
    <Path d="M106 46h24M84 190h68" {...outline} />
    <Path d="M84 168V146L102 130L118 140L150 100V168z" fill={palette.paleLeaf} />
    <Path d="M84 146L102 130L118 140L150 100M136 100h14v14" fill="none" {...outline} />
    <Path
      d="M170 42A24 24 0 0 1 194 66C194 84 200 90 206 96H134C140 90 146 84 146 66A24 24 0 0 1 170 42zM170 42V34"
      fill={palette.mandarin}
      {...outline}
    />
    <Path d="M160 97A10 10 0 0 0 180 97" fill={palette.paleMandarin} {...outline} />
    <Path d="M128 56A38 38 0 0 1 136 38M212 56A38 38 0 0 0 204 38" fill="none" {...outline} />
  </SvgImage>
);
