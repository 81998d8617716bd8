import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import type { OrderDisplay } from './selectors';

interface AccountOrderPriceProps
  extends Pick<OrderDisplay, 'orderPriceAdjustments' | 'shippingPriceAdjustments'> {
  priceDetails: OrderDisplay['paymentTotal'];
  hasShipping: boolean;
}

/** What an order has cost. */
export const AccountOrderPrice = ({
  priceDetails: { subTotal, shippingTotal, taxTotal, orderTotal },
  hasShipping,
  orderPriceAdjustments,
  shippingPriceAdjustments,
}: AccountOrderPriceProps) => (
  <View style={styles.block}>
    {orderPriceAdjustments.map(({ price }, place) => (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no names to rely on
        key={place}
        label="Order Discount:"
        style={styles.discount}
        value={FormatUtility.toCurrency(price)}
      />
    ))}
    <Row label={orderPriceAdjustments.length ? 'New Subtotal' : 'Subtotal'} value={subTotal} />
    {shippingPriceAdjustments.map((_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no names to rely on
      <Row key={place} label="Shipping Discount Applied" style={styles.discount} />
    ))}
    {hasShipping && <Row label="Shipping" value={shippingTotal} />}
    <Row label="Sales tax" value={taxTotal} />
    <Row label="Total" style={styles.total} value={orderTotal} />
  </View>
);

/** An amount and what it is for. */
export const Row = ({ label, value, style }: { label: string; value?: string; style?: object }) => (
  <View style={styles.row}>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, style]}>
      {label}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, style]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.X2, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.X4 },
  text: BodyTextStyles.medium,
  discount: { color: Colors.BRAND_PRIMARY },
  total: { ...HeadingTextStyles.title3, marginTop: Spacing.X3 },
});
