import { useAppSelector } from '@/core/store/hooks';
import {
  selectAdditionalTaxFees,
  selectCartAdjustedTaxTotal,
} from '@/features/cart/totals/selectors';
import { CheckoutAdditionalTaxRow } from './CheckoutAdditionalTaxRow';
import { SummaryRow } from './SummaryRow';

interface TaxBreakdownSummaryProps {
  showTax?: boolean;
  /** Whether the amounts may still change. */
  isEstimate?: boolean;
}

/** The taxes and fees of the cart. */
export function TaxBreakdownSummary({ showTax, isEstimate }: TaxBreakdownSummaryProps) {
  const tax = useAppSelector(selectCartAdjustedTaxTotal);
  const fees = useAppSelector(selectAdditionalTaxFees);
  return (
    <>
      {showTax && <SummaryRow amount={tax} isEstimate={isEstimate} label="Sales Tax" />}
      {fees.map((fee, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two fees can have the same name
        <CheckoutAdditionalTaxRow {...fee} key={position} />
      ))}
    </>
  );
}
