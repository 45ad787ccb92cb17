/*
 * Draws Tiko with heart-shaped eyes among three banknotes. Two notes are painted before the
 * portrait and one after it, so Tiko sits between them.
 */
import { G, Path } from 'react-native-svg';
import { Banknote } from './pieces/Banknote';
import { navy, night } from './pieces/blues';
import { tiko } from './pieces/TikoFace';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

/**
 * One eye, in the portrait's coordinates; the other is the same path under tiko.mirrored.
 */
const heart =
  'M74.5 108C68 104 63.5 100 64.5 95.5C65.5 91.5 71 91 73.5 95C76.5 91 82.5 92 82.5 97C82.5 101.5 78.5 105 74.5 108z';
/**
 * Shared by the three notes, which differ only in placement.
 */
const note = { width: 78, height: 37, color: night };

/**
 * The hearts are passed in as eyes, so they move up by 19 together with the portrait.
 */
export const FancyTikoEuroIcon = scene(
  { id: 'tiko/euro' },
  <>
    <Banknote {...note} at="translate(119.5 132) rotate(-15)" />
    <Banknote {...note} at="translate(74.5 132) rotate(15)" />
    <G transform="translate(0 -19)">
      <TikoPortrait
        eyes={
          <G fill={navy} fillOpacity={0.9}>
            <Path d={heart} />
            <Path d={heart} transform={tiko.mirrored} />
          </G>
        }
      />
    </G>
    <Banknote {...note} at="translate(99.5 144) rotate(-6)" />
  </>,
);
