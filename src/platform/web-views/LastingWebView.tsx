import { type ComponentProps, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { AppState } from '../appState';

interface LastingWebViewProps extends ComponentProps<typeof WebView> {
  ref?: Ref<WebView>;
  /** Called before a lost page is loaded again, for example to renew its `source`. */
  onReload?: () => Promise<void>;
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
export function LastingWebView({
  onReload,
  onGiveUp,
  onRenderProcessGone,
  ...props
}: LastingWebViewProps) {
  const [isLost, setIsLost] = useState(false);
  const reloadedAt = useRef(0);

  const reload = useEffectEvent(async () => {
    reloadedAt.current = Date.now();
    await onReload?.();
    setIsLost(false);
  });
  // In the background, the new process would soon be ended too.
  useEffect(() => (isLost ? AppState.whenInFront(() => reload()) : undefined), [isLost]);

  if (isLost) return <View style={[{ flex: 1 }, props.style]} />;
  return (
    <WebView
      {...props}
      onRenderProcessGone={(event) => {
        onRenderProcessGone?.(event);
        const life = Date.now() - reloadedAt.current;
        if (life < SHORTEST_LIFE && !AppState.isCovered()) onGiveUp?.();
        else setIsLost(true);
      }}
    />
  );
}
