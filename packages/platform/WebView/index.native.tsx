import { useImperativeHandle, useMemo, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewComponent } from './types';

/** Also what lies in the page's frames; everything else would leave for another app. */
const loadable = ['https://*', 'http://*', 'about:*'];

export const WebView: WebViewComponent = ({
  ref,
  html,
  baseUrl = 'about:blank',
  onMessage,
  onLinkPress,
  onLoad,
  onError,
  isScrollEnabled = true,
  title,
  style,
}) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ runScript: (script) => view.current?.injectJavaScript(`${script}\n;true;`) }));
  // A new object would load the page anew.
  const source = useMemo(() => ({ html, baseUrl }), [html, baseUrl]);
  const isOwnPage = (url: string) => url.startsWith('about:') || url.replace(/\/$/, '') === baseUrl.replace(/\/$/, '');
  return (
    <NativeWebView
      ref={view}
      source={source}
      originWhitelist={loadable}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isTopFrame === false || isOwnPage(url)) return true;
        onLinkPress?.(url);
        return false;
      }}
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      cacheEnabled={false}
      onLoadEnd={onLoad}
      onError={onError}
      scrollEnabled={isScrollEnabled}
      accessibilityLabel={title}
      style={style}
    />
  );
};
