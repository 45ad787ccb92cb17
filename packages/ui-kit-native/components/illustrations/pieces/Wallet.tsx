import { Circle, G, Path } from 'react-native-svg';
import { coinNavy, navy, white } from './blues';

/** A wallet with a white sheet in it, from the front. */
export const Wallet = () => (
  <G stroke={navy} strokeWidth={4.2}>
    <Path
      fill="#D6DFF4"
      d="M56 56H127A7 7 0 0 1 134 63V70H136.6A7.4 7.4 0 0 1 144 77.4V131.6A7.4 7.4 0 0 1 136.6 139H56.4A7.4 7.4 0 0 1 49 131.6V63A7 7 0 0 1 56 56z"
    />
    <Path d="M49 63A7 7 0 0 0 56 70H134" />
    <Path strokeWidth={3.2} strokeDasharray="7.4" d="M56.5 79.1H137.3M56 130.3H136.8" />
    <Path fill="#A9C0EC" d="M148 94.5V115.7H125.6a10.6 10.6 0 0 1 0-21.2z" />
    <Circle cx={126.5} cy={104.9} r={4.1} fill={white} stroke={coinNavy} strokeWidth={3.2} />
    <Path fill={white} stroke="none" d="M71 69L114.8 50L121 69z" />
    <Path d="M58.8 70.3L114.8 50L122.2 70.3" />
  </G>
);
