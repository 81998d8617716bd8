/*
 * Shows a page by fetching its HTML and handing it to a frame as `srcDoc`. `address` drives the
 * loading: a new `uri` or a pressed link to a permitted origin sets it, an effect fetches it, and
 * the result in `page` is drawn. When the frame has loaded, `prepare` catches its links and adds
 * `script`. Such a frame shares the app's origin, which is why the app can reach into its
 * document.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { followLinks } from './followLinks.web';
import type { GuardedWebViewProps } from './GuardedWebView';
import { destinationOf, onlyOn } from './webPages';
import { withoutRefresh } from './withoutRefresh.web';

export type { GuardedWebViewProps, WebViewHandle } from './GuardedWebView';

/** Pages send messages to the app with this function. On phones, the web view adds it. */
const BRIDGE =
  '<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, self.origin) }</script>';

async function fetchPage(
  uri: string,
  isFirst: boolean,
  headers?: Record<string, string>,
): Promise<string> {
  // A redirect would send the headers to another address.
  const answer = await fetch(uri, { headers, redirect: headers ? 'error' : 'follow' });
  // Later pages can be forms that explain what to correct.
  if (!answer.ok && isFirst) throw new Error(`HTTP ${answer.status}`);
  const page = withoutRefresh(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  // Without a base, relative links would resolve against the app's own address. An encoded quote
  // can't end the attribute early.
  const base = `<base href="${uri.replaceAll('"', '%22')}">`;
  // The bridge comes before the page, so the page's own scripts can already use it.
  return `<!DOCTYPE html>${base}${BRIDGE}${page.documentElement.outerHTML}`;
}

/** A frame can't send headers, so the page is fetched first and then put into a frame. */
export function GuardedWebView({
  uri,
  headers,
  origins,
  script = '',
  onMessage,
  onLink,
  onLoadStart,
  onLoad,
  onError,
  style,
  ref,
}: GuardedWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [address, setAddress] = useState(uri);
  const [page, setPage] = useState<string>();

  useEffect(() => setAddress(uri), [uri]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each address is loaded only once
  useEffect(() => {
    // Turns false when `address` changes or the view is removed, so a slow answer can't replace a
    // newer page.
    let isCurrent = true;
    const load = async () => {
      if (destinationOf(address, origins) !== 'inside') {
        throw new Error('This page is not allowed here');
      }
      onLoadStart?.();
      // Only the first address gets the headers and fails on a status such as 422; a page reached
      // by a link is shown even then.
      const isFirst = address === uri;
      const loaded = await fetchPage(address, isFirst, isFirst ? headers : undefined);
      if (isCurrent) setPage(loaded);
    };
    load().catch((error) => {
      if (!isCurrent) return;
      setPage(undefined);
      onError?.(String(error.message));
    });
    return () => {
      isCurrent = false;
    };
  }, [address]);

  useEffect(() => {
    const receive = ({ source, origin, data }: MessageEvent) => {
      const isPage = source === frame.current?.contentWindow && origin === window.origin;
      if (isPage && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  useImperativeHandle(ref, () => ({
    post: (message) => frame.current?.contentWindow?.postMessage(message, window.origin),
  }));

  const prepare = () => {
    const inner = frame.current?.contentDocument;
    if (!inner) return;
    followLinks(inner, (url) => {
      const destination = destinationOf(url, origins);
      if (destination === 'inside') setAddress(url);
      if (destination === 'elsewhere') onLink?.(url);
    });
    const injected = inner.createElement('script');
    // The frame's `self.origin` is the app's origin, not that of the fetched page, so it has to
    // join the list or `script` would never run.
    injected.textContent = onlyOn([...origins, window.origin], script);
    inner.body.append(injected);
    onLoad?.();
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      {page !== undefined && (
        <iframe
          onLoad={prepare}
          ref={frame}
          srcDoc={page}
          style={{ width: '100%', height: '100%', border: 0 }}
          title="Web page"
        />
      )}
    </View>
  );
}
