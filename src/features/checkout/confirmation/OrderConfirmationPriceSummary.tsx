/*
 * Lays out the money part of an order confirmation as rows of label and amount, from the subtotal
 * down to the total. The figures are shown as they arrive in `prices`; nothing is added up here,
 * so the total is not derived from the rows above it.
 */
import { FormatUtility } from '@/core/format/money';
import type { OrderConfirmationModel } from '@/features/orders/placing/confirmation';
import { CheckoutAdditionalTaxRow } from '../summary/CheckoutAdditionalTaxRow';
import { Summary } from '../summary/Summary';
import { SummaryRow, SummaryTotalRow } from '../summary/SummaryRow';
import { CheckoutOfferDiscountRow, type Discount } from './CheckoutOfferDiscountRow';

const { toCurrency } = FormatUtility;

interface OrderConfirmationPriceSummaryProps {
  /**
   * Decides whether there is a shipping row at all. Within that row an amount of exactly 0 reads
   * "Free", while a missing amount still goes through `toCurrency`.
   */
  hasShipping: boolean;
  prices: OrderConfirmationModel['prices'];
  discounts: Discount[];
}

/** The total of the order, and the amounts it consists of. */
export function OrderConfirmationPriceSummary({
  hasShipping,
  prices,
  discounts,
}: OrderConfirmationPriceSummaryProps) {
  // The empty object keeps the destructuring from throwing when `prices` or its totals are
  // missing; each figure is then undefined.
  const { subtotal, shipping, tax, grand } = prices?.totals ?? {};
  return (
    <Summary>
      <SummaryRow amount={toCurrency(subtotal)} label="Subtotal" />
      {hasShipping && (
        <SummaryRow amount={shipping === 0 ? 'Free' : toCurrency(shipping)} label="Shipping " />
      )}
      <SummaryRow amount={toCurrency(tax?.adjusted)} label="Sales Tax" />
      {prices?.additionalFees.map(({ name, description, amount }, position) => (
        <CheckoutAdditionalTaxRow
          amount={toCurrency(amount)}
          description={description}
          // biome-ignore lint/suspicious/noArrayIndexKey: two fees can have the same name
          key={position}
          name={name}
        />
      ))}
      <CheckoutOfferDiscountRow discounts={discounts} />
      <SummaryTotalRow amount={toCurrency(grand)} label="Total" />
    </Summary>
  );
}
