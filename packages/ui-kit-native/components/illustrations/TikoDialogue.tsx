import { G, Path, Text } from 'react-native-svg';
import { Inter } from '../fonts/fonts';
import { outline, palette } from './pieces/palette';
import { TikoSitting } from './pieces/TikoSitting';
import { SvgImage } from './SvgImage';

export type TikoDialogueProps = { viewBox?: string };

/** The mascot greets and offers help. */
export function TikoDialogue({ viewBox, greeting, offer }: TikoDialogueProps & { greeting: string; offer: string }) {
  const [left = 0, top = 0, width = 267, height = 329] = (viewBox || '0 0 267 329').split(/[\s,]+/).map(Number);
  return (
    <SvgImage viewBoxWidth={width} viewBoxHeight={height}>
      <G transform={`translate(${-left} ${-top})`}>
        <Path
          d="M34 8H233A22 22 0 0 1 255 30V66A22 22 0 0 1 233 88H152L134 110L130 88H34A22 22 0 0 1 12 66V30A22 22 0 0 1 34 8z"
          fill={palette.mint}
          {...outline}
        />
        <G fill={palette.ink} textAnchor="middle" fontSize={19}>
          <Text x={133.5} y={43} fontFamily={Inter.bold}>
            {greeting}
          </Text>
          <Text x={133.5} y={69} fontFamily={Inter.regular}>
            {offer}
          </Text>
        </G>
        <G transform="translate(38 92)">
          <TikoSitting />
        </G>
      </G>
    </SvgImage>
  );
}
