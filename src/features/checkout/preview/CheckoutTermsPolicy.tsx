/*
 * Draws the agreement to the terms above a line that calls customer service when pressed. The
 * phone number comes from the store through a remote config selector, and one value feeds both the
 * call and the text, so the number that is dialled and the number that is shown can't drift apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectCustomerServicePhoneNumber } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { TermsAgreement } from '@/ui/text/TermsAgreement';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** The terms of the order, and the phone number of customer service. */
export function CheckoutTermsPolicy() {
  const phoneNumber = useAppSelector(selectCustomerServicePhoneNumber);
  // Gets the number as it is stored. Only the text below is formatted.
  const call = useCallPhone(phoneNumber);
  return (
    <View style={styles.texts}>
      <TermsAgreement by="placing this order" />
      <Text accessibilityRole="link" maxFontSizeMultiplier={1.5} onPress={call} style={styles.help}>
        Need Help? {StringUtility.formatPhoneNumber(phoneNumber)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: Spacing.GUTTER, paddingVertical: Spacing.GUTTER },
  help: {
    ...BodyTextStyles.small,
    color: Colors.GRAY_700,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textAlign: 'center',
  },
});
