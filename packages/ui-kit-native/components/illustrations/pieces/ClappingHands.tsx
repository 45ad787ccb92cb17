import { Path } from 'react-native-svg';
import { brush } from './brush';
import { paint } from './paint';

const rearFingers =
  brush([176, 97, 8.4], [176, 130, 10], [178, 184, 16]) +
  brush([196, 89, 8.8], [195, 128, 10.2], [192, 184, 16]) +
  brush([216, 98, 8.6], [212, 134, 10], [202, 186, 16]) +
  brush([239, 132, 7.8], [229, 158, 10], [206, 204, 22]);
const rearPalm =
  'M152 172H222L227.8 205C224 222 217 230 217 244C217 256 220 266 226 276L182 284C180 262 158 240 152 214z';
const frontFingers =
  brush([169, 92, 8.6], [163, 128, 10.4], [148, 190, 18]) +
  brush([150, 87, 8.6], [145, 126, 10.6], [134, 186, 18]) +
  brush([129, 93, 8.4], [127, 130, 10.4], [122, 186, 18]) +
  brush([103, 116, 8], [106, 148, 10.4], [113, 190, 16.5]);
const frontPalm =
  'M96.5 188L120 172L165 176C168 204 160 226 152 244C144 262 138 280 136 299L82 290C88 268 98 250 99 228C100 214 96.8 204 96.5 188z';

type ClappingHandsProps = { front?: string; rear: string; palm: string };

/** Two raised hands that meet palm to palm, the nearer one dark. */
export const ClappingHands = ({ front = paint.ink, rear, palm }: ClappingHandsProps) => (
  <>
    <Path fill={rear} d={rearFingers + rearPalm} />
    <Path stroke={palm} strokeWidth={6.5} d="M200 175L156 198L200 208L158 228L200 238L180 260" />
    <Path
      stroke={front}
      strokeWidth={3.4}
      d="M177 150Q192 157 207 150M180 168Q204 174 225 168M223 190Q209 204 211 228"
    />
    <Path fill={front} d={frontFingers + frontPalm} />
    <Path
      stroke="black"
      strokeWidth={3}
      d="M161 103L149 170M139.5 103L135 172M117.5 142L121 180M100 174Q101 190 110 201"
    />
    <Path stroke={front} strokeWidth={6} d="M103 49L131 64M179 31V52M225 52L205 67" />
  </>
);
