/*
 * Shows a sentence that ends in a privacy policy link and a full stop. Pressing the link reports
 * the view as an event and then hands the URL to `openOutside`. The link is a Text nested in
 * another Text, so it flows and wraps with the words before it.
 */
import { StyleSheet, Text } from 'react-native';
import { openOutside } from '@/core/links/openOutside';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { viewPrivacyPolicyEvent } from '../events';

interface DynamicPrivacyPolicyProps {
  /** The text before the link. */
  text: string;
  linkingURL: string;
}

export function DynamicPrivacyPolicy({ text, linkingURL }: DynamicPrivacyPolicyProps) {
  function openPolicy() {
    viewPrivacyPolicyEvent();
    openOutside(linkingURL);
  }
  // A `text` of "See our" is shown as "See our Privacy Policy." because the template adds the
  // space.
  return (
    <Text maxFontSizeMultiplier={1.4} style={styles.text}>
      {`${text} `}
      <Text
        accessibilityLabel="Quorvel Privacy Policy"
        accessibilityRole="link"
        maxFontSizeMultiplier={1.4}
        onPress={openPolicy}
        style={styles.link}
      >
        Privacy Policy
      </Text>
      .
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...BodyTextStyles.small,
    margin: Spacing.GUTTER,
    // The form section above has a margin too.
    marginTop: Spacing.GUTTER - Spacing.X2,
    color: Colors.GRAY_700,
    textAlign: 'center',
  },
  link: { color: Colors.BRAND_PRIMARY_DARK },
});
