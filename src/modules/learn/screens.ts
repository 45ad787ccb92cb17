import type { StackScreens } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { LearnRoutes } from './routes';

const withBackGesture = { gestureEnabled: true };

export const learnScreens: StackScreens<LearnRoutes> = {
  LearnCenter: {
    component: lazyScreen(() => import('./LearnCenterScreen/LearnCenterScreen'), 'LearnCenterScreen'),
    options: withBackGesture,
  },
  LearnArticle: {
    component: lazyScreen(() => import('./LearnArticleScreen/LearnArticleScreen'), 'LearnArticleScreen'),
    options: withBackGesture,
  },
};
