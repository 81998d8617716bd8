import { useState } from 'react';
import { PixelRatio, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { destinationOf, TELL_HEIGHT_AND_LINKS, withoutScripts } from './webPages';

export type HtmlViewProps = {
  /** A whole document. */
  html: string;
  /** A web address, phone number or mail address that was pressed. */
  onLink?: (url: string) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** Texts follow the phone's size up to here, as those around them. */
const LARGEST_TEXT = 1.5;

/** Formatted text from outside, as high as its content. Its scripts, frames and forms are dead. */
export function HtmlView({ html, onLink, onLoad, onError, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  return (
    <WebView
      allowFileAccess={false}
      domStorageEnabled={false}
      injectedJavaScript={TELL_HEIGHT_AND_LINKS}
      mixedContentMode="never"
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onLoadEnd={onLoad}
      onMessage={({ nativeEvent }) => {
        const { height: newHeight, link } = JSON.parse(nativeEvent.data);
        if (newHeight) setHeight(newHeight);
        if (link && destinationOf(link, []) === 'elsewhere') onLink?.(link);
      }}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      originWhitelist={['*']}
      // Android would lay the text out for a desktop's width and shrink it.
      scalesPageToFit={false}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      source={{ html: withoutScripts(html) }}
      style={[style, { height }]}
      textZoom={100 * Math.min(PixelRatio.getFontScale(), LARGEST_TEXT)}
    />
  );
}
