import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { useMemo, useState } from 'react';
import { WebView } from '@corvane/platform/WebView';
import { Colors } from '@kit/tokens/Colors';
import { openUrl } from '@kit/openUrl';
import { styles } from './styles';

/**
 * The article as a page. Of all scripts only the one that measures the page may run: its number is made anew for each
 * page, so an article can't know it.
 */
const pageOf = (article: string) => {
  const nonce = bytesToHex(randomBytes(16));
  const policy = `default-src 'none'; img-src * data:; style-src 'unsafe-inline'; font-src *; script-src 'nonce-${nonce}'; base-uri 'none'; form-action 'none'`;
  return `<meta charset="utf-8"><meta name="viewport" content="width=device-width, user-scalable=no"><meta http-equiv="Content-Security-Policy" content="${policy}"><style>${styles()}</style><script nonce="${nonce}">
addEventListener('load', () => {
  const tell = () => ReactNativeWebView.postMessage(String(document.body.offsetHeight));
  new ResizeObserver(tell).observe(document.body);
  tell();
});
</script>${article}`;
};

/** Grows to the height of its text, so that the screen scrolls as one. Its links open outside the app. */
export function ArticleBody({ article, title }: { article: string; title?: string }) {
  const [height, setHeight] = useState(1);
  const html = useMemo(() => pageOf(article), [article]);
  return (
    <WebView
      html={html}
      title={title}
      isScrollEnabled={false}
      onMessage={(text) => {
        const measured = Number(text);
        if (measured > 0) setHeight(measured);
      }}
      onLinkPress={(url) => openUrl(url).catch(() => {})}
      style={{ height, backgroundColor: Colors.get('backgroundLight') }}
    />
  );
}
