/*
 * Draws the question disc piece and passes it no color.
 */
import { Icon } from './legacyIcon';
import { QuestionDisc } from './pieces/QuestionDisc';

export const InterrogationIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => <QuestionDisc />,
});
