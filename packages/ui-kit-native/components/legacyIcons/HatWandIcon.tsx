import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const HatWandIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.8}
        d="M8.5 23V7A2.5 2.5 0 0 1 11 4.5h8A2.5 2.5 0 0 1 21.5 7v4M21.5 19v4.5M2.5 23.5h7.8M17.6 23.5h11.9"
      />
      <Path
        fill={color}
        d="M7.6 17h8.8l-2.8 3.6h-6zM28 8.2l2.3-2.9-1.8-1.5-2.3 2.9zM10.9 29.3l16-19.8-1.8-1.5-16 19.8zM11 28l14.3-17.8.2.2L11.2 28.2z"
        fillRule="evenodd"
      />
    </>
  ),
});
