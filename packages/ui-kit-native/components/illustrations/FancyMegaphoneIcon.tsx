/*
 * Draws a megaphone with sound waves and a translucent blue shadow, on a grey circle over a white
 * square that fills the view box. It goes through Icon rather than scene, so it paints its own
 * background and sets its own stroke styles.
 */
import { Circle, G, Path } from 'react-native-svg';
import { Icon } from '../legacyIcons/legacyIcon';

/**
 * The megaphone is drawn level around its own origin and then tilted by -19 degrees, which keeps
 * the part coordinates simple.
 */
export const FancyMegaphoneIcon = Icon({
  viewBoxSize: 192,
  // The shadow repeats the megaphone's silhouette in one path, 9 units right and 6 down: (70, 69)
  // against (61, 63). Reshaping a part means editing both.
  IconContentComponent: () => (
    <>
      <Path d="M0 0h192v192H0z" fill="#FFFFFF" />
      <Circle cx={96} cy={96} r={60} fill="#EFF1F4" />
      <G transform="translate(23 29)">
        <Path
          d="M-12 -16H-32A16 16 0 0 0 -32 16H-12zM-12 -16L27 -37V37L-12 16zM27 -11A11 11 0 0 1 27 11zM-32 16h16v6h-16zM-28 27h8a7 7 0 0 1 7 7v9a7 7 0 0 1-7 7h-8a7 7 0 0 1-7-7v-9a7 7 0 0 1 7-7zM-28 22v5M-20 22v5"
          transform="translate(70 69) rotate(-19)"
          fill="#5A85D7"
          stroke="#5A85D7"
          strokeWidth={3.3}
          strokeLinejoin="round"
          opacity={0.60530599}
        />
        <Path d="M40 78h12v6H40z" transform="rotate(-20 46 81)" fill="#FFFFFF" />
        <G
          transform="translate(61 63) rotate(-19)"
          stroke="#1D4477"
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          <Path d="M-28 22v5M-20 22v5" />
          <Path d="M-32 16h16v6h-16z" fill="#D8D8D8" />
          <Path d="M-28 27h8a7 7 0 0 1 7 7v9a7 7 0 0 1-7 7h-8a7 7 0 0 1-7-7v-9a7 7 0 0 1 7-7z" fill="#FFFFFF" />
          <Path d="M-12 -16H-32A16 16 0 0 0 -32 16H-12z" fill="#D5E0F5" />
          <Path d="M-22 -16h10v32h-10z" fill="#5A85D7" />
          <Path d="M-12 -16L27 -37V37L-12 16z" fill="#FFFFFF" />
          <Path d="M27 -11A11 11 0 0 1 27 11z" fill="#5A85D7" />
          <Path d="M-4 -12L14 -21.5M-36 -6a8 8 0 0 0-2 6" />
          <Path d="M48.6 -10.5A24 24 0 0 1 48.6 10.5M57.9 -16.4A35 35 0 0 1 57.9 16.4M66.8 -23A46 46 0 0 1 66.8 23" />
        </G>
      </G>
    </>
  ),
});
