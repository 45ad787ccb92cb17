import { Circle, G, Path } from 'react-native-svg';
import { vaultPicture } from './picture';
import { paint } from './pieces/paint';

export const WalletLockImage = vaultPicture(
  <>
    <Path stroke={paint.forest} strokeWidth={14} d="M75 115L38 201L115 94L60 218L143 93L93 211" />
    <Path stroke={paint.ink} strokeWidth={5} d="M178 112C180 92 196 80 209 80C224 80 232 90 236 102" />
    <Path
      fill={paint.ink}
      d="M94 141C130 132 180 112 212 98C232 90 242 96 250 114L267 158C275 180 270 188 252 197L168 242C148 253 138 252 127 234C112 212 96 190 84 172C74 156 78 146 94 141z"
    />
    <Path fill={paint.coral} d="M98 147L131 125.5L118 147zM182 95L206 91L208.5 100L196 105z" />
    <Path stroke={paint.ink} strokeWidth={2} d="M108 147L134 129M186 99.5L206 95.5" />
    <Path fill={paint.mist} d="M158 81Q160 79 162 81L200 104Q202 106 200 108L118 149Q115 149 117 146z" />
    <Path fill={paint.coral} d="M211 152L236 144L259 166L222 184A17 17 0 0 1 211 152z" />
    <Circle cx={216.5} cy={168.4} r={5.5} fill={paint.ink} />
    <Path stroke={paint.leaf} strokeWidth={4.8} d="M214 128L238 139" />
    <G transform="translate(265.5 140) rotate(25)">
      <Path fill={paint.leaf} d="M-21-22H21Q25-22 25-18V18Q25 22 21 22H-21Q-25 22-25 18V-18Q-25-22-21-22z" />
      <Path fill={paint.ink} d="M-5-2.2A6.5 6.5 0 1 0-5 2.2H5Q9 3 14 7V-7Q9-3 5-2.2z" />
    </G>
  </>,
);
