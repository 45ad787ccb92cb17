import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';

/** Cheek, ear and eye of the left side; the right side is their mirror image. */
const side = (
  <>
    <Circle cx={61} cy={119} r={2.5} fill="#1D4477" />
    <Circle cx={54} cy={114.5} r={2} fill="#1D4477" />
    <Circle cx={57} cy={125} r={1.5} fill="#1D4477" />
    <Path d="M55 53C52.5 61 51 70.5 50.5 79C54 74.5 60.5 69.5 67.5 66.5z" fill="#5A85D7" opacity={0.7} />
    <Ellipse cx={71.8} cy={98} rx={8.8} ry={9.2} fill="#1D4477" />
    <Ellipse cx={72.3} cy={98.8} rx={6.4} ry={6.9} fill="#122952" />
    <Circle cx={68.7} cy={94.2} r={2.7} fill="#FFFFFF" />
    <Circle cx={75.8} cy={96.3} r={1.3} fill="#FFFFFF" />
    <Circle cx={74.6} cy={92.4} r={0.9} fill="#FFFFFF" />
    <Path
      d="M66.8 101.6C69 104.6 74.5 105 77.3 101.8C76.5 105.6 68.2 106.2 66.8 101.6z"
      fill="#FFFFFF"
      fillOpacity={0.8}
    />
  </>
);

export const FancyTikoSadIcon = Icon({
  viewBoxSize: 192,
  IconContentComponent: () => (
    <>
      <Path
        d="M95.5 62.5C88.5 62.5 82 63.5 76.5 65.5L58.5 45.5C55.5 42.5 51.5 43.5 50.5 47.5C46.5 62 44 86 44 103C44 131 66 149 95.5 149C125 149 147 131 147 103C147 86 144.5 62 140.5 47.5C139.5 43.5 135.5 42.5 132.5 45.5L114.5 65.5C109 63.5 102.5 62.5 95.5 62.5z"
        fill="#FFFFFF"
        stroke="#1D4477"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {side}
      <G transform="matrix(-1 0 0 1 191 0)">{side}</G>
      <Path
        d="M78.37 134.16C80 127.5 87 123.84 95.5 123.84S112.5 127.5 114.38 134.16M95.5 116v7.84"
        stroke="#1D4477"
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M89.5 108h12c3.5 0 4.5 3 2.5 5.2l-3.5 3.3a7.4 7.4 0 0 1-10 0L87 113.2C85 111 86 108 89.5 108z"
        fill="#1D4477"
      />
      <Path d="M86 106.33C89 102 102 102 104.45 106.33" stroke="#1D4477" strokeWidth={3} />
      <Path d="M71 113C72.5 115.5 74 117 74 119a3 3 0 0 1-6 0C68 117 69.5 115.5 71 113z" fill="#CFD4DC" />
      <Ellipse cx={89.5} cy={80.5} rx={1.8} ry={2.8} fill="#FFFFFF" />
      <Ellipse cx={93} cy={79} rx={1} ry={2} transform="rotate(11 93 79)" fill="#FFFFFF" />
    </>
  ),
});
