import { Ellipse, Path } from 'react-native-svg';
import { brush } from './brush';
import { paint } from './paint';

const foldedFingers = brush([122, 216, 9], [132, 196, 12], [160, 176, 16]) + brush([146, 204, 11], [175, 190, 16]);
const indexFinger = brush([105, 202, 8], [108, 182, 10.5], [120, 157, 14], [152, 138, 22], [185, 152, 28]);
const thumb = brush([129, 202, 10.5], [152, 190, 14], [185, 172, 26]);
const arm =
  'M269.6 121L284.8 172.9C262 184 240 201 212 199C190 198 170 195 160 180L140 140L157 115.2C180 113 206 125 230 129C243 131 255 128 269.6 121z';

type WritingHandProps = { skin: string; nails: string; pen: string };

/** A hand from the right whose pen touches the paper at (94, 237). */
export const WritingHand = ({ skin, nails, pen }: WritingHandProps) => (
  <>
    <Path fill={skin} d={foldedFingers + brush([117, 188, 8], [140, 165, 18])} />
    <Path stroke={pen} strokeWidth={9.8} strokeLinecap="butt" d="M102 223.8L150 149" />
    <Path fill={skin} d={indexFinger + thumb + arm} />
    <Path fill={nails} d={brush([120, 203.5, 5], [129, 201.5, 5.5]) + brush([100, 204, 3.5], [100.5, 214, 3.5])} />
    <Path
      stroke="black"
      strokeWidth={3}
      d="M116 188C117 176 121 167 128 162C140 160 142 152 157 152C164 152 170 156 177 155"
    />
    <Path stroke={pen} strokeWidth={9.8} d="M135 172L190.5 85.5" />
    <Path
      fill={paint.ink}
      d={
        brush([131, 187, 2.3], [158, 172, 1.8], [183, 147, 2.6]) +
        brush([94, 236, 1.3], [101.5, 224.5, 4.9]) +
        brush([191, 84.5, 3.8])
      }
    />
    <Ellipse cx={280} cy={145.5} rx={8.5} ry={28} transform="rotate(-16 280 145.5)" fill={paint.ink} />
  </>
);
