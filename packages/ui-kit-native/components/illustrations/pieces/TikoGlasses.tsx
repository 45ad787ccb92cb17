import { Ellipse, Path } from 'react-native-svg';
import { night, white } from './blues';
import { arc } from './shapes';

/** Round glasses for the mascot's head. */
export const TikoGlasses = () => (
  <>
    <Path stroke={white} d={arc(72.5, 97, 21.5, 230, 90) + arc(120.5, 97.5, 21.5, 270, 130)} />
    <Path fill={white} fillOpacity={0.43} d="M59 90L63 85L80 108L76 113zM105 90L109 85L126 108L122 113z" />
    <Ellipse cx={72.5} cy={97} rx={17.5} ry={17.8} stroke={night} />
    <Ellipse cx={120.5} cy={97.5} rx={17.5} ry={17.8} stroke={night} />
    <Path stroke={night} d="M90 97Q97 93 104 97" />
  </>
);
