import { G, Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';
import { TikoFace, tiko } from './pieces/TikoFace';

const eye = (
  <>
    <Path fill="#122952" d="M63 98a8.8 9.2 0 1 0 17.6 0a8.8 9.2 0 1 0-17.6 0" />
    <Path
      fill="#FFFFFF"
      d="M66.8 101.6q5 4 10.5.2q-3 5-10.5-.2M66 94.2a2.7 2.7 0 1 0 5.4 0a2.7 2.7 0 1 0-5.4 0M74.5 96.3a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0"
    />
  </>
);

export const FancyTikoSadIcon = Icon({
  viewBoxSize: 192,
  IconContentComponent: () => (
    <G strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <TikoFace />
      {eye}
      <G transform={tiko.mirrored}>{eye}</G>
      <Path fill="#CFD4DC" d="M64.5 108q3 4 3 6a3 3 0 0 1-6 0q0-2 3-6z" />
      <Path stroke="#1D4477" d="M95.5 116v8M83 129.5Q86 124 95.5 124T108 129.5" />
    </G>
  ),
});
