import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from '@corvane/platform/WebView';
import type { WebViewHandle } from '@corvane/platform/WebView/types';

type SecretPageProps = {
  ref?: Ref<WebViewHandle>;
  html: string;
  baseUrl: string;
  /** Tells whether the text is what was asked for. */
  onMessage: (text: string) => boolean;
  onFailed: () => void;
};

/** A page that works unseen. What it is asked before it has loaded, it does then. */
export function SecretPage({ ref, html, baseUrl, onMessage, onFailed }: SecretPageProps) {
  const view = useRef<WebViewHandle>(null);
  const isLoaded = useRef(false);
  const waiting = useRef<string>(undefined);
  const asked = useRef<string>(undefined);
  const [attempt, setAttempt] = useState(0);
  useImperativeHandle(ref, () => ({
    runScript: (script) => {
      asked.current = script;
      if (isLoaded.current) view.current?.runScript(script);
      else waiting.current = script;
    },
  }));
  const start = () => {
    isLoaded.current = true;
    if (waiting.current) view.current?.runScript(waiting.current);
    waiting.current = undefined;
  };
  const receive = (text: string) => {
    const script = asked.current;
    asked.current = undefined;
    if (onMessage(text)) return;
    if (!script) return onFailed();
    // Without a connection the page has loaded without the partner's script: a new one is asked again, once.
    isLoaded.current = false;
    waiting.current = script;
    setAttempt(attempt + 1);
  };
  return <WebView key={attempt} ref={view} html={html} baseUrl={baseUrl} onMessage={receive} onLoad={start} />;
}
