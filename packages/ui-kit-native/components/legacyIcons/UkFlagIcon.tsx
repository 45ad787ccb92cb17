import { Circle, G, Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

const corner = 'M66.6 2.8V32.4L90.4 20.5A50 50 0 0 0 66.6 2.8z';

/** The upper half; the lower one is the same, turned. */
const Half = () => (
  <>
    <Path fill="#282E60" d={corner} />
    <Path fill="#282E60" d={corner} transform="translate(100) scale(-1 1)" />
    <Path
      fill="#BD2530"
      d="M72.3 33.3H83.4L94.7 27.6A50 50 0 0 0 92.3 23.3zM5.5 33.3H16.6L5.3 27.6A50 50 0 0 0 3.3 32.2z"
    />
  </>
);

export const UkFlagIcon = Icon({
  viewBoxSize: 100,
  IconContentComponent: () => (
    <>
      <Circle cx={50} cy={50} r={50} fill="#FFFFFE" />
      <Path
        fill="#BD2530"
        d="M40 1.0A50 50 0 0 1 60 1.0V40H99.0A50 50 0 0 1 99.0 60H60V99.0A50 50 0 0 1 40 99.0V60H1.0A50 50 0 0 1 1.0 40H40z"
      />
      <Half />
      <G transform="rotate(180 50 50)">
        <Half />
      </G>
    </>
  ),
});
