import { G, Path } from 'react-native-svg';
import { navy, night, white } from './blues';
import { TikoPortrait } from './TikoPortrait';

const pads =
  'M133 129C126 129 122.5 133.5 119 137C115 140.5 113.5 143.5 114.5 147C116 152.5 122 153.5 126.5 151.5Q133 149 139.5 151.5C144 153.5 150 152.5 151.5 147C152.5 143.5 151 140.5 147 137C143.5 133.5 140 129 133 129zM110 121C106.5 123 107.5 130 110 134S117 139 119 136.5S120.5 129 118 125S113 119.5 110 121zM123 108.5C118.5 109.5 118 116 120 121S126 129 129 127.5S132 120 130.5 115S127 107.5 123 108.5zM143 108.5C147.5 109.5 148 116 146 121S140 129 137 127.5S134 120 135.5 115S139 107.5 143 108.5zM156 121C159.5 123 158.5 130 156 134S149 139 147 136.5S145.5 129 148 125S153 119.5 156 121z';

/** The mascot shuts its eyes and raises a paw. */
export const TikoGreeting = () => (
  <>
    <TikoPortrait
      eyes={<Path stroke={navy} strokeWidth={4.5} d="M67 101Q75 91.5 82.5 100M110 101Q118 91.5 125.5 100" />}
    />
    <G fill={white}>
      <Path stroke={white} strokeWidth={5} d={pads} />
      <Path d="M119 132L126 120H140L149 132L146 141H121z" />
    </G>
    <Path fill={night} d={pads} />
  </>
);
