import { G, Path } from 'react-native-svg';
import { blue, navy, palestBlue, white } from './blues';

/** A house with a fence, under a cloud and the sun. */
export const House = () => (
  <>
    <G stroke={navy} strokeWidth={3.6}>
      <Path
        fill={blue}
        stroke="none"
        d="M38 80a10 10 0 0 1 0-20 14 14 0 0 1 26-6 11 11 0 0 1 14 10v16zM122 50a11 11 0 1 0 22 0a11 11 0 1 0 -22 0z"
      />
      <Path
        stroke={blue}
        d="M121.7 38.7L118.2 35.2M130.2 34.2L129.4 29.3M139.8 35.5L141.9 31M146.9 42L151.2 39.5M148.9 51.4L153.9 51.8M145.3 60.3L149.1 63.5M137.1 65.5L138.4 70.3"
      />
      <Path fill={palestBlue} stroke="none" d="M58 146V92l38-34 38 34v54z" />
      <Path d="M58 96v50H134V96" />
      <Path fill={white} d="M84 146v-33h24v33" />
      <Path fill={palestBlue} d="M88 90a8 8 0 1 0 16 0a8 8 0 1 0 -16 0z" />
      <Path fill="#B3CDFF" d="M114 76V50h13v38" />
      <Path fill="#AECAFF" stroke="none" d="M44 96l52-48 52 48-8 8-44-41-44 41z" />
      <Path d="M70 72l26-24 52 48-8 8-44-41-44 41-8-8 18-16.6" />
      <Path fill="#B5CEFF" d="M30 136h44v7H30zM34 151v-23l5-6 5 6v23zM47 151v-23l5-6 5 6v23zM60 151v-23l5-6 5 6v23z" />
    </G>
  </>
);
