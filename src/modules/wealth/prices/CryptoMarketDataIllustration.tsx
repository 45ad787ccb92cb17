import Svg, { Circle, Path } from 'react-native-svg';
import { bitcoin, ether } from '@kit/Icons/paths';
import { palette } from '@kit/illustrations/pieces/palette';

const lavender = '#B7B1E3';
const line = { stroke: palette.paper, strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Coins that grow on a young plant. */
export const CryptoMarketDataIllustration = () => (
  <Svg width={59} height={100} viewBox="0 0 59 100" fill="none">
    <Path d="M17 3L32 22L17 41L2 22z" fill={lavender} />
    <Path d={`M17 22${ether}`} {...line} />
    <Circle cx={42} cy={46} r={14} fill={palette.mandarin} />
    <Path d={`M42 46${bitcoin}`} {...line} />
    <Path
      d="M28 96C28 84 27 72 17 46M28 88C30 76 36 70 42 62"
      stroke={palette.seagrass}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
    <Path d="M25 74C14 76 6 70 4 59C15 58 23 64 25 74z" fill={palette.seagrass} />
    <Path d="M30 84C34 74 44 71 54 74C51 84 40 89 30 84z" fill={palette.seagrass} />
    <Path d="M12 98C14 92 22 90 28 90S43 92 45 98z" fill={lavender} />
  </Svg>
);
