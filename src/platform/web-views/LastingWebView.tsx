import { type ComponentProps, type Ref, useEffect, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { AppState, type AppStateStatus } from '../appState';

interface LastingWebViewProps extends ComponentProps<typeof WebView> {
  ref?: Ref<WebView>;
  /** Called if the page is lost again soon after it was loaded again. The view then stays white. */
  onGiveUp?: () => void;
}

/** In milliseconds. If a page is lost sooner while the app is in front, it probably crashes each time. */
const SHORTEST_LIFE = 60_000;

/**
 * A web view that loads its page again if the phone has ended the process that draws web pages.
 * Android does that to get memory, mostly while the app is in the background. Without this, the view
 * would stay white.
 */
export function LastingWebView({ onGiveUp, onRenderProcessGone, ...props }: LastingWebViewProps) {
  const [replacements, setReplacements] = useState(0);
  const [isLost, setIsLost] = useState(false);
  const replacedAt = useRef(0);

  useEffect(() => {
    if (!isLost) return;
    // In the background, the new process would soon be ended too.
    function replace(state: AppStateStatus) {
      if (state !== 'active') return;
      replacedAt.current = Date.now();
      setIsLost(false);
      setReplacements((before) => before + 1);
    }
    replace(AppState.current());
    return AppState.onChange(replace);
  }, [isLost]);

  return (
    <WebView
      {...props}
      key={replacements}
      onRenderProcessGone={(event) => {
        onRenderProcessGone?.(event);
        const life = Date.now() - replacedAt.current;
        if (life < SHORTEST_LIFE && AppState.current() === 'active') onGiveUp?.();
        else setIsLost(true);
      }}
    />
  );
}
