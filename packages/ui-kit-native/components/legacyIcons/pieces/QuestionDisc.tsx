import { Circle } from 'react-native-svg';
import { Lines } from '../Lines';

/** A white question mark on a blue disc, in 32 by 32 units. */
export const QuestionDisc = () => (
  <>
    <Circle cx={15.9} cy={15.9} r={15.9} fill="#5A85D7" />
    <Lines color="#FFFFFF" width={2.6} d="M12.6 10.8a3.5 3.5 0 1 1 5.3 3.2c-1.3.8-2 1.5-2 3.4" />
    <Circle cx={15.9} cy={23} r={1.9} fill="#FFFFFF" />
  </>
);
