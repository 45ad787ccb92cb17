import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { ProgressCircle } from './ProgressCircle';
import { ProgressCircleSnail } from './ProgressCircleSnail';
import { ProgressOval } from './ProgressOval';

export const Progress = Object.assign((props: ProgressBarProps) => <ProgressBar {...props} />, {
  Bar: ProgressBar,
  Circle: ProgressCircle,
  CircleSnail: ProgressCircleSnail,
  Oval: ProgressOval,
  displayName: 'Progress',
});
