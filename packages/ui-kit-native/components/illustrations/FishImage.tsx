import { Circle, G, Path } from 'react-native-svg';
import { bitcoin } from '../Icons/paths';
import { vaultPicture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const plant =
  brush([178, 298, 8], [148, 282, 10], [107, 270, 9.5]) +
  brush([178, 298, 8], [156, 264, 10], [128, 236, 10]) +
  brush([178, 298, 8], [176, 256, 10], [166, 212, 10.5]) +
  brush([178, 298, 8], [198, 254, 10], [207, 200, 10.5]) +
  brush([178, 298, 8], [210, 268, 10], [238, 234, 10]) +
  brush([178, 298, 8], [208, 288, 9], [241, 276, 9]);

export const FishImage = vaultPicture(
  <>
    <G transform="translate(128 128) rotate(45)">
      <Path fill={paint.peach} d="M-62 0C-88-10-102-30-118-34C-112-18-110-8-110 0S-112 18-118 34C-102 30-88 10-62 0z" />
      <Path
        fill={paint.coral}
        d="M-16-34C-24-58-4-66 22-60C16-50 20-42 28-32zM-10 34C-18 54 2 60 20 54C14 46 16 38 22 30z"
      />
      <Path fill={paint.peach} d="M-74 0C-50-34-14-42 22-38C58-34 84-16 94 0C84 16 58 34 22 38C-14 42-50 34-74 0z" />
      <Path
        fill={paint.coral}
        d="M38-35.5Q56 0 38 35.5L26 37.5Q42 0 26-37.5zM84-10Q91-5 94 0Q91 5 84 10Q80 0 84-10zM-50-22C-28-2-4 4 14 2C10 22-4 34-14 37C-36 32-58 18-74 0Q-62-14-50-22zM-84-9Q-92 0-84 9L-76 5V-5zM-110-26Q-98-14-88-12L-94-18z"
      />
      <Circle cx={65} cy={-10} r={6} fill={paint.ink} />
      <Path stroke={paint.ink} strokeWidth={3} d="M22-8C-8 2-50 4-102-2M4-56L10-42" />
    </G>
    <Path fill={paint.leaf} d={plant} />
    <Circle cx={227.5} cy={134.5} r={13} stroke={paint.ink} strokeWidth={5} />
    <Circle cx={241.5} cy={69} r={28} stroke={paint.ink} strokeWidth={5.5} />
    <Path
      stroke={paint.ink}
      strokeWidth={1.5}
      d={`M0 0${bitcoin}`}
      transform="translate(242.5 70) rotate(8) scale(3)"
    />
  </>,
);
