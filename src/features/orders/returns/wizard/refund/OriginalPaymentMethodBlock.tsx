/*
 * Lists what the order was paid with, one row for each payment with its label and amount. It is
 * for information only and takes no input.
 */
import { FormatUtility } from '@/core/format/money';
import { StringUtility } from '@/core/text/StringUtility';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { AmountRow } from '../../../rows/AmountRow';
import type { ReturnPayment } from '../../models';
import { ReturnSection } from '../ReturnStepPage';
import { paymentName } from './shares';

/**
 * The name and number are joined before paymentName sees them, so a gift certificate's number
 * disappears with its name. "Visa ****4242" passes through unchanged.
 */
const paidWith = ({ paymentMethod, maskedAccount }: ReturnPayment): string =>
  maskedAccount && paymentName(`${paymentMethod} ${StringUtility.maskString(maskedAccount, 4)}`);

/**
 * Without payments the header is left out too. An amount of null or 0 leaves the value blank, but
 * the row stays.
 */
export function OriginalPaymentMethodBlock({ payments }: { payments: readonly ReturnPayment[] }) {
  if (payments.length === 0) return null;
  return (
    <ReturnSection>
      <SectionHeader title="Original Payment Method" />
      {payments.map((payment, at) => (
        <AmountRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a card may have been used twice
          key={at}
          label={paidWith(payment)}
          value={payment.amount ? FormatUtility.toCurrency(payment.amount) : ''}
        />
      ))}
    </ReturnSection>
  );
}
