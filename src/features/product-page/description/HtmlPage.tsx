import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { logNonFatal } from '@/core/reports/crashLogger';
import { HtmlView } from '@/platform/web-views/HtmlView';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useWebViewShow } from './WebViewShow';

interface HtmlPageProps {
  /** A complete HTML document. */
  html: string;
  /** Whether links open inside the app or in the browser. */
  linkMode?: 'in-app' | 'external';
  /** Identifies the text in error logs. */
  tag: string;
}

/** An HTML document as part of a screen. */
export function HtmlPage({ html, linkMode = 'in-app', tag }: HtmlPageProps) {
  const { showWebView } = useWebViewShow();
  const [isLoaded, setIsLoaded] = useState(false);
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // Keep the height when the web view is removed, which happens just before the screen closes.
      style={!showWebView && { height }}
    >
      {showWebView && (
        <HtmlView
          html={html}
          onError={(description) => logNonFatal(new Error(description), tag)}
          onLink={(url) => openLink(url, linkMode)}
          onLoad={() => setIsLoaded(true)}
          style={styles.text}
        />
      )}
      {showWebView && !isLoaded && <FullScreenActivityIndicator />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android can crash when a page with a fully opaque web view slides away.
  text: { opacity: 0.99 },
});
