/*
 * Draws one row with the holder's name, the masked number and the icon of a card, all taken from
 * the summary that selectPaymentSummary builds for the given id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectPaymentSummary } from './selectors';

/** The holder and the last digits of a card. */
export function CheckoutPaymentInfoCardSummary({ paymentId }: { paymentId: string }) {
  // An id that matches no saved card, such as the empty one of a new card, falls back to the
  // cart's payment method.
  const card = useParametricSelector(selectPaymentSummary, paymentId);
  // Without a saved match and without a payment method on the cart there is no summary, so the row
  // is left out.
  if (!card) return null;
  return (
    <View style={styles.box}>
      <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={[styles.text, styles.name]}>
        {card.name}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {card.label}
      </Text>
      <Icons.CreditCards cardType={card.cardType} />
    </View>
  );
}

/**
 * The name takes the width that the number and the icon leave, and is cut to one line when it is
 * too long.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    margin: Spacing.GUTTER,
    padding: Spacing.X4,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
  },
  text: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  name: { flex: 1 },
});
