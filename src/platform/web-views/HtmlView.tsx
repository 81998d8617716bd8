import { useState } from 'react';
import { PixelRatio, type StyleProp, type ViewStyle } from 'react-native';
import { LastingWebView } from './LastingWebView';
import { destinationOf, TELL_HEIGHT_AND_LINKS, withoutScripts } from './webPages';

export type HtmlViewProps = {
  /** A complete document. */
  html: string;
  /** Called when a web address, phone number or email address is pressed. */
  onLink?: (url: string) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** The largest font scale, the same as for the text around it. */
const LARGEST_TEXT = 1.5;

/** Formatted text from outside the app, as high as its content. Scripts and forms don't work. */
export function HtmlView({ html, onLink, onLoad, onError, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  return (
    <LastingWebView
      allowFileAccess={false}
      domStorageEnabled={false}
      injectedJavaScript={TELL_HEIGHT_AND_LINKS}
      mixedContentMode="never"
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onGiveUp={() => onError?.('The text crashed')}
      onLoadEnd={onLoad}
      onMessage={({ nativeEvent }) => {
        const { height: newHeight, link } = JSON.parse(nativeEvent.data);
        if (newHeight) setHeight(newHeight);
        if (link && destinationOf(link, []) === 'elsewhere') onLink?.(link);
      }}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      originWhitelist={['*']}
      // Otherwise Android lays the text out for the width of a desktop and then shrinks it.
      scalesPageToFit={false}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      source={{ html: withoutScripts(html) }}
      style={[style, { height }]}
      textZoom={100 * Math.min(PixelRatio.getFontScale(), LARGEST_TEXT)}
    />
  );
}
