/*
 * Draws the footer that the guest page and the signed-in page of the account tab share: the app's
 * version, and a wrapping row of links whose URLs are handed to `openOutside`. Outside production,
 * the version is followed by the build in parentheses, and a second text names the runtime and the
 * last four characters of the configured base URL.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isProd } from '@/core/config/buildEnvironment';
import { EnvironmentConfig } from '@/core/config/environment';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { AppInfo } from '@/platform/appInfo';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * The pages appear in this order, and each title doubles as the React key, so titles must be
 * unique. The landing test tells these links from the account rows by how their titles begin, so a
 * new or renamed page must also match `BESIDE_ROWS` there.
 */
const LEGAL_PAGES = [
  ['Privacy Policy', ExternalLinks.quorvelPrivacyPolicy],
  ['Terms & Conditions', ExternalLinks.quorvelTermsAndConditions],
  ['California Privacy Rights', ExternalLinks.quorvelCaliforniaPrivacyRights],
  ['Accessibility Statement', ExternalLinks.quorvelAccessibilityPolicy],
] as const;

/** The version of the app, and links to legal pages. */
export const AccountAppCopyrightVersion = () => (
  <View style={styles.footer}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {`© QUORVEL\nVersion ${AppInfo.version}${isProd() ? '' : ` (${AppInfo.build})`}`}
    </Text>
    {!isProd() && (
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.right]}>
        {`Running on ${AppInfo.runtime}\nPointed at ${EnvironmentConfig.ZOVODAREZA_BASEURL.slice(-4)}`}
      </Text>
    )}
    <View style={styles.pages}>
      {LEGAL_PAGES.map(([title, url]) => (
        <TextButton
          color={Colors.NEUTRAL_DARK}
          hitSlop={hitSlop(14, 0)}
          key={title}
          onPress={() => openOutside(url)}
          size="extraSmall"
          title={title}
          underline
        />
      ))}
    </View>
  </View>
);

/**
 * Links that don't fit on one line wrap onto the next. `columnGap` then separates neighbours, and
 * `rowGap` the lines.
 */
const styles = StyleSheet.create({
  footer: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.extraSmall, color: Colors.NEUTRAL_DARK },
  right: { textAlign: 'right' },
  pages: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.X4, rowGap: Spacing.X3 },
});
