import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebView } from 'react-native-webview';
import { LastingWebView } from './LastingWebView';
import { destinationOf, onlyOn } from './webPages';

export type WebViewHandle = {
  /** Posts a message to the page if the page is still on the origin of `uri`. */
  post(message: unknown): void;
};

export type GuardedWebViewProps = {
  uri: string;
  /** Sent only with the request for `uri`. */
  headers?: Record<string, string>;
  /** Only pages of these origins can load, run `script` and send messages. */
  origins: readonly string[];
  /** Runs in every page after it has loaded. */
  script?: string;
  onMessage?: (message: string) => void;
  /** Called for links to other sites, phone numbers and email addresses. */
  onLink?: (url: string) => void;
  onLoadStart?: () => void;
  onLoad?: () => void;
  /**
   * Called before `uri` is loaded again because the phone has ended the page, for example to renew
   * the headers.
   */
  onReload?: () => Promise<void>;
  /** Called if a page doesn't load. The view then stays empty until it is mounted again. */
  onError?: (description: string) => void;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebViewHandle>;
};

/** A web page of ours or of a partner, inside the app. */
export function GuardedWebView({
  uri,
  headers,
  origins,
  script = '',
  onMessage,
  onLink,
  onLoadStart,
  onLoad,
  onReload,
  onError,
  scrollEnabled,
  style,
  ref,
}: GuardedWebViewProps) {
  const view = useRef<WebView>(null);
  const progress = useRef<'started' | 'loaded' | 'failed'>('started');
  const [hasFailed, setHasFailed] = useState(false);
  const isAllowed = destinationOf(uri, origins) === 'inside';

  function fail(description: string) {
    progress.current = 'failed';
    setHasFailed(true);
    onError?.(description);
  }

  useImperativeHandle(ref, () => ({
    post(message) {
      const target = JSON.stringify(new URL(uri).origin);
      view.current?.injectJavaScript(`postMessage(${JSON.stringify(message)}, ${target}); true;`);
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: an address is refused only once
  useEffect(() => {
    if (!isAllowed) onError?.('This page is not allowed here');
  }, [isAllowed]);

  if (!isAllowed || hasFailed) return null;
  return (
    <LastingWebView
      allowFileAccess={false}
      injectedJavaScript={onlyOn(origins, script)}
      mixedContentMode="never"
      onError={({ nativeEvent }) => fail(nativeEvent.description)}
      onGiveUp={() => fail('The page crashed')}
      onHttpError={({ nativeEvent }) => {
        // Later pages can be forms that explain what to correct.
        if (progress.current === 'started') fail(`HTTP ${nativeEvent.statusCode}`);
      }}
      onLoad={() => {
        // Android also reports that an error page has loaded.
        if (progress.current === 'failed') return;
        progress.current = 'loaded';
        onLoad?.();
      }}
      onLoadStart={({ nativeEvent }) => {
        // Android also reports a new address of the same page, which isn't followed by `onLoad`.
        if (nativeEvent.loading) onLoadStart?.();
      }}
      onReload={onReload}
      onMessage={({ nativeEvent }) => {
        if (destinationOf(nativeEvent.url, origins) === 'inside') onMessage?.(nativeEvent.data);
      }}
      onRenderProcessGone={() => {
        progress.current = 'started';
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Android doesn't say which frame asks, so only a known inner frame may load other sites.
        if (isTopFrame === false) return true;
        const destination = destinationOf(url, origins);
        if (destination === 'elsewhere') onLink?.(url);
        return destination === 'inside';
      }}
      originWhitelist={['*']}
      ref={view}
      scrollEnabled={scrollEnabled}
      setSupportMultipleWindows={false}
      source={{ uri, headers }}
      style={style}
      webviewDebuggingEnabled={__DEV__}
    />
  );
}
