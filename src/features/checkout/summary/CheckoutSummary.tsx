/*
 * Lists the amounts of the cart from subtotal to total, each read from a selector as text ready to
 * show. Props decide which optional parts appear, so different screens can share the summary.
 * Deductions, shipping and package protection also depend on the cart itself.
 */
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { selectHasDelivery } from '@/features/cart/selectors';
import {
  selectCartDiscountBreakdown,
  selectCartOrderSubTotal,
  selectCartShippingTotal,
  selectRouteProtectionDetails,
} from '@/features/cart/totals/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { RouteProtectionCheckbox } from '../protection/RouteProtectionCheckbox';
import { Summary } from './Summary';
import { SummaryRow, SummaryTotalRow } from './SummaryRow';
import { TaxBreakdownSummary } from './TaxBreakdownSummary';
import { selectAppliedGiftCards, selectHasCartTotal, selectTotalToPay } from './totalToPay';
import { VisaPromotionCallout } from './VisaPromotionCallout';

interface CheckoutSummaryProps {
  /** Whether the amounts may still change. */
  isEstimate?: boolean;
  /** Whether to promote the retailer's credit card. */
  showVisaCallout?: boolean;
  /**
   * Covers only the sales tax row; additional fees are listed either way.
   */
  showTax?: boolean;
  /** Whether package protection can be turned on or off here. */
  showRouteProtection?: boolean;
}

/** The cart's total, and the amounts it consists of. */
export function CheckoutSummary({
  isEstimate = false,
  showVisaCallout = false,
  showTax = false,
  showRouteProtection = false,
}: CheckoutSummaryProps) {
  const subtotal = useAppSelector(selectCartOrderSubTotal);
  // The discounts are text, and the !! in the rows below turns an empty one into false. A bare ''
  // would otherwise be rendered as a child of a View, which React Native doesn't allow outside a
  // Text.
  const { tolvDiscount, orderDiscount } = useAppSelector(selectCartDiscountBreakdown);
  const giftCards = useAppSelector(selectAppliedGiftCards);
  const total = useAppSelector(selectTotalToPay);
  // Both conditions must hold for the label "Total". A cart without a total of its own shows
  // "Estimated Total" even where the caller doesn't ask for an estimate.
  const isFinal = useAppSelector(selectHasCartTotal) && !isEstimate;
  return (
    <Summary>
      {showRouteProtection && <PackageProtection />}
      <SummaryRow amount={subtotal} label="Subtotal" />
      {!!tolvDiscount && <SummaryRow amount={tolvDiscount} isDeduction label="TOLV Discount" />}
      {!!orderDiscount && <SummaryRow amount={orderDiscount} isDeduction label="Order Discount" />}
      {!!giftCards && <SummaryRow amount={giftCards} isDeduction label="Gift Card(s)" />}
      <Shipping isEstimate={isEstimate} />
      <TaxBreakdownSummary isEstimate={isEstimate} showTax={showTax} />
      <SummaryTotalRow amount={total} label={isFinal ? 'Total' : 'Estimated Total'} />
      {showVisaCallout && <VisaPromotionCallout />}
    </Summary>
  );
}

/** Hidden if the cart can't be protected. */
function PackageProtection() {
  // Both hooks run before the condition, as hooks must run in the same order on each render. The
  // checkbox needs the feature flag and a fee.
  const { routeProtectionFee } = useAppSelector(selectRouteProtectionDetails);
  const isEnabled = useFeatureFlag('routeProtectionCartEnabled');
  return isEnabled && routeProtectionFee ? (
    <View style={styles.protection}>
      <RouteProtectionCheckbox />
    </View>
  ) : null;
}

/**
 * A cart with nothing to deliver has no shipping row at all, rather than one without an amount.
 */
function Shipping({ isEstimate }: Pick<CheckoutSummaryProps, 'isEstimate'>) {
  const amount = useAppSelector(selectCartShippingTotal);
  const hasDelivery = useAppSelector(selectHasDelivery);
  return hasDelivery ? (
    <SummaryRow amount={amount} isEstimate={isEstimate} label="Shipping" />
  ) : null;
}

const styles = StyleSheet.create({
  protection: {
    marginVertical: Spacing.X2,
    paddingVertical: Spacing.X4,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL,
  },
});
