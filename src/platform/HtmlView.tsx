import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { destinationOf, withoutScripts } from './webPages';

export type HtmlViewProps = {
  /** A whole document. */
  html: string;
  /** A web address, phone number or mail address that was pressed. */
  onLink?: (url: string) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
  style?: StyleProp<ViewStyle>;
};

const REPORT_HEIGHT = `
  const page = document.documentElement;
  new ResizeObserver(() => ReactNativeWebView.postMessage(String(page.offsetHeight))).observe(page);
  true;`;

/** Formatted text from outside, as high as its content. Its scripts, frames and forms are dead. */
export function HtmlView({ html, onLink, onLoad, onError, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  return (
    <WebView
      allowFileAccess={false}
      domStorageEnabled={false}
      injectedJavaScript={REPORT_HEIGHT}
      mixedContentMode="never"
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onLoadEnd={onLoad}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url === 'about:blank') return true;
        if (destinationOf(url, []) === 'elsewhere') onLink?.(url);
        return false;
      }}
      originWhitelist={['*']}
      // Android would lay the text out for a desktop's width and shrink it.
      scalesPageToFit={false}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      source={{ html: withoutScripts(html) }}
      style={[style, { height }]}
    />
  );
}
