import { Circle, G, Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';

const bell =
  'M0 7C15 7 27 17 27 34C27 47 30 54 38 59Q41 66 34 66H-34Q-41 66 -38 59C-30 54 -27 47 -27 34C-27 17 -15 7 0 7z';

export const FancyWarningIcon = Icon({
  viewBoxSize: 192,
  IconContentComponent: () => (
    <G strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <Circle cx={96} cy={96} r={60} fill="#EFF1F4" />
      <G transform="translate(120.3 57.1) rotate(23)" fill="#5A85D7" stroke="#5A85D7">
        <Circle r={9} />
        <Circle cy={69.5} r={14.5} />
        <Path d={bell} />
      </G>
      <Path
        d="M42 87.9A54 54 0 0 1 45.9 65.8M32.2 91.6A64 64 0 0 1 38 59M22.7 96.3A74 74 0 0 1 30.7 51.3M146.1 65.8A54 54 0 0 1 150 87.9M154 59A64 64 0 0 1 159.8 91.6M161.3 51.3A74 74 0 0 1 169.3 96.3"
        stroke="#1D4477"
      />
      <Circle cx={114.3} cy={51.1} r={9} fill="#D5E0F5" stroke="#1D4477" />
      <Circle cx={86.7} cy={114.9} r={14.5} fill="#ACC2EB" stroke="#1D4477" />
      <G transform="translate(114.3 51.1) rotate(23)">
        <Path d={bell} fill="#D5E0F5" />
        <Path
          d="M0 7C15 7 27 17 27 34C27 47 30 54 38 59Q41 66 34 66H-34Q-41 66 -38 59C-30 54 -27 47 -27 34M-25.6 24.7C-24.7 21.6 -23.2 18.8 -21.3 16.5M-16 11.6C-14 10.3 -11.8 9.2 -9.4 8.4"
          stroke="#1D4477"
        />
        <Path d="M10 16C16 19 19 25 19 33C19 40 20 46 22 51" stroke="#1D4477" strokeWidth={3.2} />
      </G>
    </G>
  ),
});
