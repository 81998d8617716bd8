import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { logNonFatal } from '@/core/reports/crashLogger';
import { HtmlView } from '@/platform/HtmlView';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useWebViewShow } from './WebViewShow';

interface HtmlPageProps {
  /** A whole document. */
  html: string;
  /** Whether links open over the app, or outside of it. */
  linkMode?: 'in-app' | 'external';
  /** Names the text in the log when it can't be drawn. */
  tag: string;
}

/** A formatted text as a part of a screen. */
export function HtmlPage({ html, linkMode = 'in-app', tag }: HtmlPageProps) {
  const { showWebView } = useWebViewShow();
  const [isLoaded, setIsLoaded] = useState(false);
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // What is below stays in place when the view goes, a moment before the screen.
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
  // Android may crash when a page with an opaque web view slides away.
  text: { opacity: 0.99 },
});
