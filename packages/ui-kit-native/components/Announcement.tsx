import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';

/** A message that comes by itself: screen readers read it out, on the screen in front. Without a text they wait for it. */
export function Announcement({ text, children }: PropsWithChildren<{ text: string }>) {
  const navigation = useContext(NavigationContext);
  const announce = useEffectEvent((news: string) => {
    // iOS knows no live regions. Those of the other systems are silent while another screen covers them.
    if (!news || Platform.OS !== 'ios' || navigation?.isFocused() === false) return;
    // After what is being read: a button that has just been pressed, or the message before.
    AccessibilityInfo.announceForAccessibilityWithOptions(news, { queue: true });
  });
  useEffect(() => announce(text), [text]);
  return (
    // Android makes no view of a box that only says what its content is.
    <View role="alert" aria-live={text ? 'polite' : 'off'} collapsable={false}>
      {children}
    </View>
  );
}
