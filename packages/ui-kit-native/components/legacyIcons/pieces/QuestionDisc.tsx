import { Circle } from 'react-native-svg';
import { Lines } from '../Lines';

/** A white question mark on a blue disc, in 32 by 32 units. */
export const QuestionDisc = () => (
  <>
    <Circle cx={15.9} cy={15.9} r={15.9} fill="#5A85D7" />
    <Lines color="#FFFFFF" width={3} d="M11.5 12.2a4.5 4.5 0 1 1 6.6 4c-1.5.8-2.2 1.7-2.2 3.3M15.9 24v.1" />
  </>
);
