/*
 * Draws an order's discounts below a common title, each with its name on the left and its amount
 * on the right. The caller supplies the list, and both values are formatted just before they are
 * drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { formatOfferDiscountTitle } from './formatOfferDiscountTitle';

export interface Discount {
  itemText: string;
  /**
   * A null price still gets a row, and is handed to toCurrency as it is.
   */
  price: number | null;
}

/** The order's discounts. */
export function CheckoutOfferDiscountRow({ discounts }: { discounts: Discount[] }) {
  // Drops the title as well. After this there is at least one discount, so the title only has to
  // tell one from several.
  if (discounts.length === 0) return null;
  return (
    <>
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.title]}>
        {discounts.length > 1 ? 'Order Discounts' : 'Order Discount'}
      </Text>
      {discounts.map(({ itemText, price }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two discounts can have the same text
        <View key={position} style={styles.row}>
          <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={[styles.text, styles.name]}>
            {formatOfferDiscountTitle(itemText)}
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.amount]}>
            {FormatUtility.toCurrency(price)}
          </Text>
        </View>
      ))}
    </>
  );
}

/**
 * The name fills the spare width, which lines the amounts up at the right. The title and amount
 * colours win over the one in text because they come later in the style arrays.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X3, marginLeft: 10 },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  title: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  name: { flex: 1 },
  amount: { color: Colors.BRAND_PRIMARY },
});
