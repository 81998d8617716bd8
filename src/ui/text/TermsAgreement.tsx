/*
 * Draws a centered sentence of consent in which the names of two documents can be pressed. The
 * caller supplies the words after "By", and each `Link` hands its address to `openLink`.
 */
import { StyleSheet, Text } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * Stands inside the sentence's `Text`, so it wraps with the other words and inherits their size
 * and color.
 */
const Link = ({ title, url }: { title: string; url: string }) => (
  <Text accessibilityRole="link" onPress={() => openLink(url)} style={styles.link}>
    {title}
  </Text>
);

/** The terms that the shopper accepts by an action, such as "placing this order". */
export const TermsAgreement = ({ by }: { by: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    By {by}, you agree to QUORVEL{' '}
    <Link title="Terms & Conditions" url={ExternalLinks.quorvelTermsAndConditions} />,{' '}
    <Link title="Privacy Policy" url={ExternalLinks.quorvelPrivacyPolicy} />, and to opt-in for
    marketing communications.
  </Text>
);

const styles = StyleSheet.create({
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
