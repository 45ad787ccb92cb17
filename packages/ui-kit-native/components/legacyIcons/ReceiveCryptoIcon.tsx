import { G, Path, Rect } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ReceiveCryptoIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      {['2 2', '13 2', '2 13'].map((corner) => (
        <G key={corner} transform={`translate(${corner})`}>
          <Rect x={0.8} y={0.8} width={7.4} height={7.4} rx={0.5} stroke={color} strokeWidth={1.6} />
          <Rect x={3.4} y={3.4} width={2.2} height={2.2} rx={0.5} fill={color} />
        </G>
      ))}
      <Path
        fill={color}
        d="M13 13h3.6v1.8h1.8V13H22v3.6h-1.8v1.8h-3.6v-1.8h-1.8V22H13zM16.6 20.2h1.8V22h-1.8zM20.2 20.2H22V22h-1.8z"
      />
    </>
  ),
});
