import { Path } from 'react-native-svg';
import { navy } from './pieces/blues';
import { scene } from './scene';

export const FancyWrappedAccountIcon = scene(
  { id: 'wrapped-account', disc: [96, 96] },
  <>
    <Path
      fill="#D6DFF4"
      stroke={navy}
      d="M58 77h75a2 2 0 0 1 2 2v56a2 2 0 0 1 -2 2h-75a2 2 0 0 1 -2 -2v-56a2 2 0 0 1 2 -2zM51 66h90a2 2 0 0 1 2 2v13.5a2 2 0 0 1 -2 2h-90a2 2 0 0 1 -2 -2v-13.5a2 2 0 0 1 2 -2z"
    />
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
