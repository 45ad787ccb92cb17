import { Path } from 'react-native-svg';
import { bitcoin, euro } from '../../Icons/paths';
import { brush } from './brush';
import { DrawnCoin } from './signs';

const littleFinger = brush([66, 111, 8.5], [84, 130, 9.8], [107, 162, 14], [120, 203, 23], [129, 238, 24]);
const ringFinger = brush([108.8, 61, 9.2], [113.5, 84, 9.8], [120, 112, 10], [130, 156, 15]);
const middleFinger = brush([158.5, 50.5, 10.4], [158.5, 76, 11], [156.5, 110, 11.4], [154, 156, 16]);
const indexFinger = brush([226.5, 78, 9.7], [216, 99, 10.6], [201, 128, 11.6], [172, 184, 19]);
const thumb = brush([245, 179, 8.5], [227, 187, 12], [206, 198, 18], [176, 212, 28]);
const palm = 'M105.4 263.4Q106 248 104.3 236L112 153H169C180 160 188 180 206 208L196 231C186 240 173 247 172.7 265.7z';
const palmLines =
  brush([105, 189, 3], [137, 181, 3.2], [165, 159, 2.8]) +
  brush([134.7, 216.5, 2.2], [149, 192, 2.7], [173.5, 179.2, 2.3]) +
  brush([147, 239, 4.2], [182, 229, 3.9], [215, 206, 2.7]);

type CoinsInHandProps = { skin: string; lines: string; euros: CoinColors; bitcoins: CoinColors };
type CoinColors = { color: string; face: string };

/** An open hand with a coin between each two fingers. */
export const CoinsInHand = ({ skin, lines, euros, bitcoins }: CoinsInHandProps) => (
  <>
    <Path fill={skin} d={littleFinger + ringFinger + middleFinger + indexFinger + thumb + palm} />
    <Path fill={lines} d={palmLines} />
    <DrawnCoin {...bitcoins} sign={bitcoin} at={[225.3, 149.4]} turn={28} />
    <DrawnCoin {...bitcoins} sign={bitcoin} at={[135.7, 65.5]} turn={-42} scale={0.88} />
    <DrawnCoin {...euros} sign={euro} at={[193.2, 71.8]} turn={42} />
    <DrawnCoin {...euros} sign={euro} at={[86.2, 88.6]} turn={-40} />
  </>
);
