import { Path } from 'react-native-svg';
import { bitcoin } from '../Icons/paths';
import { picture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';
import { DrawnCoin, EtherSign } from './pieces/signs';

const swooshes =
  brush([212, 292, 5], [282, 262, 9], [300, 196, 4]) +
  brush([222, 262, 5], [268, 222, 9], [274, 160, 4]) +
  brush([216, 226, 5], [244, 186, 8], [246, 138, 4]);

export const TopUpWithVault = picture(
  [327, 327],
  <>
    <Path fill={paint.coral} d={swooshes} />
    <Path
      fill={paint.stone}
      d="M132 148C122 132 110 124 104 112C124 104 136 116 150 108C164 102 176 114 198 108C194 124 184 134 178 148C210 168 238 206 238 246C238 288 206 300 156 300S74 288 74 246C74 206 100 168 132 148z"
    />
    <Path stroke={paint.forest} strokeWidth={15} d="M98 262L132 202L142 272L180 206L190 272L216 222" />
    <Path
      stroke={paint.ink}
      strokeWidth={7}
      d="M130 149Q156 156 180 148M178 150Q196 152 206 168M178 150Q186 162 182 178"
    />
    <DrawnCoin color={paint.ink} sign={bitcoin} at={[112, 58]} turn={-12} scale={1.35} />
    <EtherSign color={paint.coral} at={[50, 112]} turn={-18} />
  </>,
);
