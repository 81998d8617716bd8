import { StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectCustomerServicePhoneNumber } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

const Link = ({ title, url }: { title: string; url: string }) => (
  <Text accessibilityRole="link" onPress={() => openLink(url)} style={styles.link}>
    {title}
  </Text>
);

/** What the shopper agrees to with the order, and who helps. */
export function CheckoutTermsPolicy() {
  const phoneNumber = useAppSelector(selectCustomerServicePhoneNumber);
  const call = useCallPhone(phoneNumber);
  return (
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        By placing this order, you agree to QUORVEL{' '}
        <Link title="Terms & Conditions" url={ExternalLinks.quorvelTermsAndConditions} />,{' '}
        <Link title="Privacy Policy" url={ExternalLinks.quorvelPrivacyPolicy} />, and to opt-in for
        marketing communications.
      </Text>
      <Text
        accessibilityRole="link"
        maxFontSizeMultiplier={1.5}
        onPress={call}
        style={[styles.text, styles.help]}
      >
        Need Help? {StringUtility.formatPhoneNumber(phoneNumber)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: Spacing.GUTTER, paddingVertical: Spacing.GUTTER },
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  help: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
