import { Circle, G, Path } from 'react-native-svg';
import { picture } from './picture';
import { paint } from './pieces/paint';

export const ReadyToDiscover = picture(
  [121, 299],
  <>
    <Path stroke={paint.forest} strokeWidth={9} d="M44 138L24 172L66 168L22 214L72 210L20 254L62 256L30 288" />
    <G transform="translate(70 70) rotate(24)">
      <Path fill={paint.coral} d="M-20 14L-40 40L-36 56L-14 46z" />
      <Path fill={paint.ink} d="M20 14L40 40L36 56L14 46zM-13 46H13L9 58H-9z" />
      <Path fill={paint.mint} d="M0-66C18-50 25-28 25-4C25 18 20 36 14 48H-14C-20 36-25 18-25-4C-25-28-18-50 0-66z" />
      <Path fill={paint.ink} d="M0-66C8-59 14-50 18-40Q0-34-18-40C-14-50-8-59 0-66z" />
      <Circle cy={-12} r={10} stroke={paint.ink} strokeWidth={4} />
      <Path stroke={paint.ink} strokeWidth={4} d="M0 20V44" />
    </G>
  </>,
);
