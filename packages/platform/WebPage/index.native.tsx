import { WebView } from 'react-native-webview';
import type { WebPageComponent } from './types';

export const WebPage: WebPageComponent = ({ url, title }) => (
  <WebView
    source={{ uri: url }}
    accessibilityLabel={title}
    javaScriptEnabled
    scrollEnabled
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction
    style={{ flex: 1 }}
  />
);
