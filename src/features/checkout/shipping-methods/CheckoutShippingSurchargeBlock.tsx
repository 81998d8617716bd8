/*
 * Breaks the shipping price down into the method's base price, one line for each product with a
 * surcharge, and the total. The figures come from the cart's selectors and are only formatted
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import type { PriceLineItemModel } from '@/features/cart/models';
import {
  selectProductsWithShippingSurcharge,
  selectShippingMethodToDisplay,
} from '@/features/cart/shipping/selectors';
import { selectShippingTotalForCart } from '@/features/cart/totals/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/**
 * Taken off its object, so toCurrency is called without a `this` here.
 */
const { toCurrency } = FormatUtility;

/**
 * The amount is for one unit and isn't multiplied: a quantity of 3 ends in "Surcharge x 3)", while
 * a quantity of 1 leaves the multiplier out.
 */
const surchargeText = ({ productName, shippingUnitPrice, quantity }: PriceLineItemModel) =>
  `${productName} (${toCurrency(shippingUnitPrice)} Surcharge${quantity > 1 ? ` x ${quantity}` : ''})`;

/** Explains the surcharges in the shipping price. */
export function CheckoutShippingSurchargeBlock() {
  const method = useAppSelector(selectShippingMethodToDisplay);
  const surcharges = useAppSelector(selectProductsWithShippingSurcharge);
  // Read from the cart's totals, not added up from the lines above it.
  const total = useAppSelector(selectShippingTotalForCart);
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        {method?.name} shipping: {toCurrency(method?.basePrice)}
      </Text>
      {surcharges.map((surcharge, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two variants can be of the same product
        <Text key={position} style={styles.text}>
          {surchargeText(surcharge)}
        </Text>
      ))}
      <Text style={[styles.text, styles.total]}>Shipping total: {toCurrency(total)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacing.X1,
    marginTop: Spacing.X2,
    padding: Spacing.X2,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
  },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  total: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
