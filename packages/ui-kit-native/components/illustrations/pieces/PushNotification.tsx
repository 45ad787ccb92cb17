import { G, Path } from 'react-native-svg';
import { Bell } from './Bell';
import { blue, navy, white } from './blues';
import { Phone } from './Phone';

/** A phone that shows a notification, and a bell. */
export const PushNotification = ({ textWidth }: { textWidth: number }) => (
  <>
    <Phone x={70} y={35} />
    <Path fill={white} stroke={navy} d="M21 82H120V109H21z" />
    <Path fill={navy} d="M27.5 88.5H41.5V102.5H27.5z" />
    <Path stroke={blue} strokeWidth={textWidth} d="M50 91H79M50 100.5H108" />
    <G strokeWidth={9}>
      <Bell at="translate(147 42) scale(.45)" color="#30C7AC" />
    </G>
  </>
);
