/*
 * Shows a named fee as a summary row, with an info tooltip beside the label only if there is a
 * description; an empty one counts as none.
 */
import { Tooltip } from '@/ui/controls/Tooltip';
import { Colors } from '@/ui/theme/colors';
import { SummaryRow } from './SummaryRow';

interface CheckoutAdditionalTaxRowProps {
  name: string;
  description?: string;
  amount?: string;
}

/** A fee with its explanation. */
export const CheckoutAdditionalTaxRow = ({
  name,
  description,
  amount,
}: CheckoutAdditionalTaxRowProps) => (
  <SummaryRow amount={amount} label={name}>
    {!!description && (
      <Tooltip color={Colors.BRAND_PRIMARY} icon="info" size={16} text={description} topic={name} />
    )}
  </SummaryRow>
);
