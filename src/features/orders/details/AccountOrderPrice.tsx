/*
 * Lists the amounts of an order from the subtotal to the total, with a row for each discount above
 * the amount it belongs to. It calculates nothing: the totals arrive as text from the selector,
 * and only the order discounts are formatted here.
 */
import { StyleSheet, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { AmountRow } from '../rows/AmountRow';
import type { OrderDisplay } from './selectors';

interface AccountOrderPriceProps
  extends Pick<OrderDisplay, 'orderPriceAdjustments' | 'shippingPriceAdjustments'> {
  /**
   * An empty string stands for an amount without a value, which the Shipping row depends on.
   */
  priceDetails: OrderDisplay['paymentTotal'];
  /**
   * Keeps the Shipping row when `shippingTotal` is empty, and the row then reads "Free". If this
   * is false, an empty total drops the row, but "$9.50" still shows it.
   */
  hasShipping: boolean;
}

/**
 * One order discount is enough to turn "Subtotal" into "New Subtotal". Shipping discounts don't
 * change that label, and their rows carry no amount.
 */
export const AccountOrderPrice = ({
  priceDetails: { subTotal, shippingTotal, taxTotal, orderTotal },
  hasShipping,
  orderPriceAdjustments,
  shippingPriceAdjustments,
}: AccountOrderPriceProps) => (
  <View style={styles.block}>
    {orderPriceAdjustments.map(({ price }, place) => (
      <AmountRow
        // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no unique field
        key={place}
        label="Order Discount:"
        style={styles.discount}
        value={FormatUtility.toCurrency(price)}
      />
    ))}
    <AmountRow
      label={orderPriceAdjustments.length ? 'New Subtotal' : 'Subtotal'}
      value={subTotal}
    />
    {shippingPriceAdjustments.map((_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no unique field
      <AmountRow key={place} label="Shipping Discount Applied" style={styles.discount} />
    ))}
    {(hasShipping || shippingTotal !== '') && (
      <AmountRow label="Shipping" value={shippingTotal || 'Free'} />
    )}
    <AmountRow label="Sales tax" value={taxTotal} />
    <AmountRow label="Total" style={styles.total} value={orderTotal} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.X2, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  discount: { color: Colors.BRAND_PRIMARY },
  total: { ...HeadingTextStyles.title3, marginTop: Spacing.X3 },
});
