import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import type { OrderConfirmationModel } from '@/features/orders/placing/confirmation';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { CheckoutAdditionalTaxRow } from '../summary/CheckoutAdditionalTaxRow';
import { SummaryRow, SummaryTotalRow } from '../summary/SummaryRow';
import { CheckoutOfferDiscountRow, type Discount } from './CheckoutOfferDiscountRow';

const { toCurrency } = FormatUtility;

interface OrderConfirmationPriceSummaryProps {
  hasShipping: boolean;
  prices: OrderConfirmationModel['prices'];
  discounts: Discount[];
}

/** What the order has cost, and why. */
export function OrderConfirmationPriceSummary({
  hasShipping,
  prices,
  discounts,
}: OrderConfirmationPriceSummaryProps) {
  const { subtotal, shipping, tax, grand } = prices?.totals ?? {};
  return (
    <View style={styles.summary}>
      <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
        Summary
      </Text>
      <SummaryRow amount={toCurrency(subtotal)} label="Subtotal" />
      {hasShipping && (
        <SummaryRow amount={shipping === 0 ? 'Free' : toCurrency(shipping)} label="Shipping " />
      )}
      <SummaryRow amount={toCurrency(tax?.adjusted)} label="Sales Tax" />
      {prices?.additionalFees.map(({ name, description, amount }) => (
        <CheckoutAdditionalTaxRow
          amount={toCurrency(amount)}
          description={description}
          key={name}
          name={name}
        />
      ))}
      <CheckoutOfferDiscountRow discounts={discounts} />
      <SummaryTotalRow amount={toCurrency(grand)} label="Total" />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    gap: Spacing.X2,
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT },
});
