import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { UIElementEventNames } from '@corvane/constants/events';
import { track } from '@/services/telemetry/analytics';
import type { LearnPost } from '../routes';

export function useOpenArticle() {
  const { navigate } = useNavigation();
  return useMemo(() => {
    const openArticle = (post: LearnPost) => navigate('LearnArticle', { post });
    const openAndTrackArticle = (post: LearnPost) => {
      openArticle(post);
      const element = { ui_element: 'card', feature: 'learn', action: 'expand' };
      track(UIElementEventNames.UI_ELEMENT_CLICKED, { ...element, description: post.slug });
    };
    return { openArticle, openAndTrackArticle };
  }, [navigate]);
}
