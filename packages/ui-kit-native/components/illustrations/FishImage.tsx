import { Circle, G, Path } from 'react-native-svg';
import { bitcoin } from '../Icons/paths';
import { vaultPicture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const plant =
  brush([178, 298, 8], [148, 282, 10], [107, 270, 9.5]) +
  brush([178, 298, 8], [151, 267, 9.5], [121, 243, 9.5]) +
  brush([178, 298, 8], [169, 262, 9.5], [150, 221, 10]) +
  brush([178, 298, 8], [198, 254, 10], [207, 200, 10.5]) +
  brush([178, 298, 8], [210, 268, 10], [238, 234, 10]) +
  brush([178, 298, 8], [208, 288, 9], [241, 276, 9]);

export const FishImage = vaultPicture(
  <>
    <G transform="translate(137.5 136) rotate(56) scale(.97)">
      <Path
        fill={paint.peach}
        d="M-62 0C-88 10-102 30-118 34C-112 18-110 8-110 0S-112-18-118-34C-102-30-88-10-62 0zM-74 0C-50-34-14-42 22-38C58-34 84-16 94 0C84 16 58 34 22 38C-14 42-50 34-74 0z"
      />
      <Path
        fill={paint.coral}
        d="M-30-33C-34-54-14-66 14-62C8-52 10-44 18-37.5Q-8-38-30-33zM-24 34.5C-30 52-10 62 12 56C6 48 8 42 16 38Q-4 38-24 34.5z"
      />
      <Path
        fill={paint.coral}
        d="M26-37.5Q42 0 26 37.5L12 38.5Q28 0 12-38.5zM81-14Q90-7 94 0Q90 7 81 14Q74 0 81-14zM-50-22C-32-5-14 1 2-1C-1 18-10 31-20 36.5C-42 32-60 18-74 0Q-62-14-50-22zM-113-28C-103-25-94-17-87-8Q-100-15-113-28zM-113 28C-103 25-94 17-87 8Q-100 15-113 28zM-86-5L-73 0L-86 5Q-90 0-86-5z"
      />
      <Circle cx={50} cy={-6} r={6.5} fill={paint.ink} />
      <Path stroke={paint.ink} strokeWidth={3} d="M38 12C0 16-50 8-106 4M-16-52L-2-44" />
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
