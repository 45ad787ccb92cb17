import { G, Path } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { logomark } from './pieces/logomark';
import { scene } from './scene';

export const FancyCorvaneAccountIcon = scene(
  { id: 'corvane-account', disc: [96, 96, 83] },
  <>
    <G strokeWidth={3.5}>
      <Path
        stroke={blue}
        d="M60 60Q52 50 42 48M76 52Q74 44 70 36M96 46Q96 38 95 28M128 54Q130 46 138 42M140 60Q144 58 148 58"
      />
      <Path stroke={navy} d="M52 62Q46 60 40 60M86 48Q84 40 80 28M110 48Q112 38 118 30M118 50Q122 42 126 36" />
      <Path
        fill={white}
        stroke={navy}
        d="M95.5 2.5L98.3 8.2L104.5 9.1L100 13.5L101.1 19.7L95.5 16.8L89.9 19.7L91 13.5L86.5 9.1L92.7 8.2zM60.7 17.6L62 22.1L66.4 23.5L62.6 26.1L62.6 30.8L58.9 27.9L54.5 29.4L56 25L53.3 21.2L58 21.4zM139.8 23.6L142.5 27.4L147.2 27.2L144.5 31L146 35.4L141.6 33.9L137.9 36.8L137.9 32.1L134.1 29.5L138.5 28.1z"
      />
      <Path
        stroke={navy}
        strokeWidth={2.8}
        d="M43.8 38.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0zM109.8 10a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0z"
      />
      <Path stroke={blue} strokeWidth={2.8} d="M147.8 50a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0z" />
      <Path
        fill={blue}
        d="M62.6 39.6a3.8 3.8 0 1 0 7.6 0a3.8 3.8 0 1 0 -7.6 0zM32.6 49a3.8 3.8 0 1 0 7.6 0a3.8 3.8 0 1 0 -7.6 0z"
      />
      <Path
        fill={navy}
        d="M84.2 35.4a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0zM130.5 14.3a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0z"
      />
      <Path fill={paleBlue} d="M96 43l85 22v3H11v-3z" />
      <Path stroke={navy} d="M65 51l31-8 85 22v3H11v-3l43-11" />
      <Path fill={palestBlue} stroke={navy} d="M14 68h165v11H14z" />
      <Path fill={paleBlue} stroke={navy} d="M13 173h167v9H13zM4 182h185v8H4z" />
      <Path
        fill={palestBlue}
        stroke={navy}
        d="M14.3 79h26.7v5.4h-26.7zM14.3 165.8h26.7v5.4h-26.7zM18.2 84.4h18.7v5.4h-18.7zM18.2 160.4h18.7v5.4h-18.7zM20.1 89.8h15.1v5.4h-15.1zM20.1 155h15.1v5.4h-15.1zM20.1 95.2h15.1v59.8h-15.1zM59.6 79h26.7v5.4h-26.7zM59.6 165.8h26.7v5.4h-26.7zM63.6 84.4h18.7v5.4h-18.7zM63.6 160.4h18.7v5.4h-18.7zM65.4 89.8h15.1v5.4h-15.1zM65.4 155h15.1v5.4h-15.1zM65.4 95.2h15.1v59.8h-15.1zM105 79h26.7v5.4h-26.7zM105 165.8h26.7v5.4h-26.7zM109 84.4h18.7v5.4h-18.7zM109 160.4h18.7v5.4h-18.7zM110.8 89.8h15.1v5.4h-15.1zM110.8 155h15.1v5.4h-15.1zM110.8 95.2h15.1v59.8h-15.1zM150.3 79h26.7v5.4h-26.7zM150.3 165.8h26.7v5.4h-26.7zM154.3 84.4h18.7v5.4h-18.7zM154.3 160.4h18.7v5.4h-18.7zM156.1 89.8h15.1v5.4h-15.1zM156.1 155h15.1v5.4h-15.1zM156.1 95.2h15.1v59.8h-15.1z"
      />
      <Path
        stroke={navy}
        strokeWidth={2.7}
        d="M25.2 101v48M30.1 101v48M70.5 101v48M75.4 101v48M115.8 101v48M120.8 101v48M161.2 101v48M166.1 101v48"
      />
      <Path fill={white} stroke={navy} d="M82.3 68h29.4v41.3L96.6 95l-14.3 14.3z" />
      <Path fill={navy} transform="translate(89.4 71.7) scale(0.31)" d={logomark} />
    </G>
  </>,
);
