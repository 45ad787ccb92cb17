import { G, Path, Rect } from 'react-native-svg';
import { navy } from './pieces/blues';
import { scene } from './scene';

export const FancyWrappedAccountIcon = scene(
  { id: 'wrapped-account', disc: [96, 96] },
  <>
    <G fill="#D6DFF4" stroke={navy}>
      <Rect x={56} y={77} width={79} height={60} rx={2} />
      <Rect x={49} y={66} width={94} height={17.5} rx={2} />
    </G>
    <Path
      stroke={navy}
      d="M124.6 102v16M124.6 124.5v.1M95.3 5v16M50 21l9 12M149 26l-12 12M24 56l15 5M16 103l15-4M169 61l-15 4M173 110l-15-5"
    />
    <Path fill="#A9C0EC" stroke={navy} d="M87 83.5h18V137H87z" />
    <Path
      stroke={navy}
      strokeWidth={5}
      d="M96 66C88 52 74 47 72 55c-1 7 10 11 24 11 14 0 25-4 24-11-2-8-16-3-24 11zM96 66c-3 10-8 18-16 24M96 66c3 10 8 18 16 24"
    />
  </>,
);
