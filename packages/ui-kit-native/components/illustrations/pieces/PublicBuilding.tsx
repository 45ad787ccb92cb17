import { Path } from 'react-native-svg';
import { navy, paleBlue, palestBlue, white } from './blues';

/** A small classical building with two doors. */
export const PublicBuilding = () => (
  <>
    <Path fill={palestBlue} d="M51 82h89v50H51z" />
    <Path fill={white} stroke={navy} d="M65 132v-30a9 9 0 0 1 18 0v30zM109 132v-30a9 9 0 0 1 18 0v30z" />
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M35 140h120v9H35zM43 132h106v8H43zM47 82h9v50h-9zM91 82h9v50h-9zM135 82h9v50h-9z"
    />
    <Path fill={palestBlue} stroke={navy} d="M37 73h116v9H37z" />
    <Path fill={paleBlue} d="M95 44l52 29H43z" />
    <Path stroke={navy} d="M71 57.5L95 44l53 29H43l21-11.6" />
    <Path fill={white} stroke={navy} strokeWidth={2} d="M90 59.5a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0 -11 0z" />
  </>
);
