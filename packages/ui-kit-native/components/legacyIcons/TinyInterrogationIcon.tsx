import { G } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { QuestionDisc } from './pieces/QuestionDisc';

export const TinyInterrogationIcon = Icon({
  viewBoxSize: 16,
  IconContentComponent: () => (
    <G transform="scale(0.5)">
      <QuestionDisc />
    </G>
  ),
});
