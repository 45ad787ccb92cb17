import { Path } from 'react-native-svg';

/** Keeps the place of a drawing that is still to be made. */
export const NotDrawnYet = () => <Path d="M2 2h12v12h-12z" stroke="#ABADB7" strokeDasharray="2" />;
