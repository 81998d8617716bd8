import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { logNonFatal } from '@/core/reports/crashLogger';
import { HtmlView } from '@/platform/HtmlView';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { getStyledHtml } from './getStyledHtml';

interface VendorHtmlProps {
  /** As the vendor wrote it. */
  fragment: string;
  /** Whether links open over the app, or outside of it. */
  linkMode?: 'in-app' | 'external';
  /** Names the text in the log when it can't be drawn. */
  tag: string;
}

/** What a vendor says of a product, with its tables and links, in the app's own type. */
export function VendorHtml({ fragment, linkMode = 'in-app', tag }: VendorHtmlProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View>
      <HtmlView
        html={getStyledHtml(fragment)}
        onError={(description) => logNonFatal(new Error(description), tag)}
        onLink={(url) => openLink(url, linkMode)}
        onLoad={() => setIsLoading(false)}
        style={styles.text}
      />
      {isLoading && <LoadingIndicator color={Colors.BRAND_PRIMARY} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android may crash when a page with an opaque web view slides away.
  text: { opacity: 0.99 },
});
