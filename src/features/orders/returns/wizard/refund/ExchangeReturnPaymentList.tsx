import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormatUtility, toCents } from '@/core/format/money';
import { StringUtility } from '@/core/text/StringUtility';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import type { ReturnPayment } from '../../models';
import { OptionRow } from '../OptionRow';
import { RefundLine } from './RefundLine';
import { isGiftCard, paymentName, sharesOf } from './shares';
import { WithPicture } from './WithPicture';

interface ExchangeReturnPaymentListProps {
  payments: readonly ReturnPayment[];
  refund: number;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The cards that paid for the order. The refund is split between them, so they can only be chosen
 * together.
 */
export const ExchangeReturnPaymentList = ({
  payments,
  refund,
  ...option
}: ExchangeReturnPaymentListProps) =>
  payments
    .filter((payment) => payment.refundAvailable && !isGiftCard(payment))
    .map((payment, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a card may have been used twice
      <OptionRow key={at} {...option}>
        {toCents(refund) > toCents(payment.amount ?? 0) ? (
          <Shares payments={payments} refund={refund} />
        ) : (
          <Card payment={payment} />
        )}
      </OptionRow>
    ));

function Card({ payment: { paymentMethod, maskedAccount } }: { payment: ReturnPayment }) {
  const { width } = useWindowDimensions();
  return (
    <WithPicture
      picture={<Icons.CreditCards cardType={paymentMethod.toLowerCase()} size={width / 5} />}
    >
      <RefundLine isBold text={paymentMethod} />
      <RefundLine text={StringUtility.maskString(maskedAccount, 4)} />
      <RefundLine text="Original Payment Method - Issued 2-3 business days after items are received" />
    </WithPicture>
  );
}

/** The refund is higher than the payment by this card, so each payment shows its own share. */
const Shares = ({ payments, refund }: { payments: readonly ReturnPayment[]; refund: number }) => (
  <View style={styles.shares}>
    {sharesOf(payments, refund).map(({ payment, amount }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a card may have been used twice
      <View key={at}>
        <RefundLine
          isBold
          text={`${paymentName(payment.paymentMethod)} (${FormatUtility.toCurrency(amount)})`}
        />
        {!isGiftCard(payment) && <RefundLine text={payment.maskedAccount} />}
      </View>
    ))}
    <RefundLine text="Issued 2-3 business days after items are received (Original Form of Payment)" />
  </View>
);

const styles = StyleSheet.create({ shares: { gap: Spacing.X1 } });
