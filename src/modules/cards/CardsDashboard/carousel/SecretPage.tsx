import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from '@corvane/platform/WebView';
import type { WebViewHandle } from '@corvane/platform/WebView/types';

type SecretPageProps = { ref?: Ref<WebViewHandle>; html: string; baseUrl: string; onMessage: (text: string) => void };

/** A page that works unseen. What it is asked before it has loaded, it does then. */
export function SecretPage({ ref, ...page }: SecretPageProps) {
  const view = useRef<WebViewHandle>(null);
  const isLoaded = useRef(false);
  const waiting = useRef<string>(undefined);
  useImperativeHandle(ref, () => ({
    runScript: (script) => {
      if (isLoaded.current) view.current?.runScript(script);
      else waiting.current = script;
    },
  }));
  const start = () => {
    isLoaded.current = true;
    if (waiting.current) view.current?.runScript(waiting.current);
    waiting.current = undefined;
  };
  return <WebView {...page} ref={view} onLoad={start} />;
}
