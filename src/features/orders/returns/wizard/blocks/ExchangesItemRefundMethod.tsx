/*
 * Asks how the refund is paid and submits the return. The amount is calculated from the flow, the
 * payments of the order and any error come from the store, and the chosen method is local state
 * until submit receives it. The rows offered depend on those payments: a gift card is listed in
 * every case, and other payments are listed if they can take a refund. The texts in the rows
 * depend on how the refund compares with a fixed limit and with what was paid.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { FormatUtility, toCents } from '@/core/format/money';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { Row } from '../../../details/AccountOrderPrice';
import type { RefundMethod, ReturnPayment } from '../../models';
import { selectReturnItems, selectReturnsError } from '../../selectors';
import { clearReturnsErrorState } from '../../slice';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { FlowPage, FlowSection } from '../FlowPage';
import { goBack, refundOf } from '../flow';
import { OptionRow } from '../OptionRow';
import { hasCardChoice, isGiftCard, paymentName, sharesOf } from '../refundOptions';
import { useSubmitReturn } from '../useSubmitReturn';

const { toCurrency } = FormatUtility;

/** From here on the money waits for the goods. */
const LARGE_REFUND = 250;

/** How the money comes back; then the return is sent. */
export function ExchangesItemRefundMethod() {
  const dispatch = useAppDispatch();
  const { flow, setFlow } = useExchangesFlow();
  // isPending blocks the buttons of the page while the return is being sent.
  const { submit, isPending } = useSubmitReturn();
  const { payments } = useAppSelector(selectReturnItems);
  const error = useAppSelector(selectReturnsError);
  const hasChoice = hasCardChoice(payments);
  // Starts as null when there is a choice, which keeps "Submit" disabled until the shopper selects
  // a row. Without a choice the gift card is selected from the start. CREDIT_CARD stands for the
  // original form of payment and doesn't say which card.
  const [method, setMethod] = useState<RefundMethod | null>(hasChoice ? null : 'GIFT_CARD');
  // Compared in cents below. A refund of exactly 250.00 already counts as large, while 249.99
  // doesn't. For a card, a refund of 83.34 shows the single card if 83.34 was paid with it, but
  // the shares of the payments if only 50.00 was. A payment without an amount counts as 0, so a
  // positive refund shows the shares.
  const refund = refundOf(flow);

  // The error is kept in the store and outlives this component, so it is cleared before leaving;
  // otherwise the old message could greet the shopper on the next visit to this step.
  function returnToSummary() {
    dispatch(clearReturnsErrorState());
    setFlow(goBack(flow));
  }
  return (
    <FlowPage
      isPending={isPending}
      nextDisabled={method === null}
      nextText="Submit"
      onPressNext={() => method && submit(method)}
      onPressPrev={returnToSummary}
    >
      <ErrorBox message={error} />
      <FlowSection>
        <SectionHeader title="Your Refund" />
        <Text maxFontSizeMultiplier={1.5} style={styles.refund}>
          {toCurrency(refund)}
        </Text>
      </FlowSection>
      <FlowSection>
        {hasChoice && <SectionHeader title="How would you like your refund?" />}
        <OptionRow isSelected={method === 'GIFT_CARD'} onPress={() => setMethod('GIFT_CARD')}>
          <GiftCard isLarge={toCents(refund) >= toCents(LARGE_REFUND)} />
        </OptionRow>
        {payments
          .filter((payment) => payment.refundAvailable && !isGiftCard(payment))
          .map((payment) => (
            <OptionRow
              isSelected={method === 'CREDIT_CARD'}
              key={`${payment.paymentMethod} ${payment.maskedAccount}`}
              onPress={() => setMethod('CREDIT_CARD')}
            >
              {toCents(refund) > toCents(payment.amount ?? 0) ? (
                <Shares payments={payments} refund={refund} />
              ) : (
                <Card payment={payment} />
              )}
            </OptionRow>
          ))}
      </FlowSection>
      {payments.length > 0 && (
        <FlowSection>
          <SectionHeader title="Original Payment Method" />
          {payments.map((payment) => (
            <Row
              key={`${payment.paymentMethod} ${payment.maskedAccount}`}
              label={paidWith(payment)}
              value={payment.amount ? toCurrency(payment.amount) : ''}
            />
          ))}
        </FlowSection>
      )}
    </FlowPage>
  );
}

/**
 * The label of a payment in the list of original payments. It is empty if there is no account, and
 * a gift card gets just its name, without account digits.
 */
function paidWith(payment: ReturnPayment): string {
  if (!payment.maskedAccount) return '';
  const name = paymentName(payment);
  return isGiftCard(payment)
    ? name
    : `${name} ${StringUtility.maskString(payment.maskedAccount, 4)}`;
}

/**
 * isLarge affects nothing but the sentence about timing: a large refund waits until the package is
 * received, a smaller one until it is on its way.
 */
function GiftCard({ isLarge }: { isLarge: boolean }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.line}>
      <Image source={ImageAssets.blankGiftCard} style={[styles.card, { width: width / 5 }]} />
      <View style={styles.texts}>
        <Line isBold text="QUORVEL E-Gift Card" />
        <Line
          text={
            isLarge
              ? 'Receive your refund once the package is received'
              : 'Receive your refund once the package is on its way!'
          }
        />
      </View>
    </View>
  );
}

/**
 * Used when this payment covers the whole refund; otherwise Shares is shown in the same row.
 */
function Card({ payment: { paymentMethod, maskedAccount } }: { payment: ReturnPayment }) {
  // The same fifth of the window as the gift card picture, so the texts of both rows line up.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.line}>
      <Icons.CreditCards cardType={paymentMethod.toLowerCase()} size={width / 5} />
      <View style={styles.texts}>
        <Line isBold text={paymentMethod} />
        <Line text={StringUtility.maskString(maskedAccount, 4)} />
        <Line text="Original Payment Method - Issued 2-3 business days after items are received" />
      </View>
    </View>
  );
}

/** One card has not paid as much: each payment gets its own back. */
const Shares = ({ payments, refund }: { payments: readonly ReturnPayment[]; refund: number }) => (
  <View style={styles.texts}>
    {sharesOf(payments, refund).map(({ payment, amount }) => (
      <View key={`${payment.paymentMethod} ${payment.maskedAccount}`}>
        <Line isBold text={`${paymentName(payment)} (${toCurrency(amount)})`} />
        {!isGiftCard(payment) && <Line text={payment.maskedAccount} />}
      </View>
    ))}
    <Line text="Issued 2-3 business days after items are received (Original Form of Payment)" />
  </View>
);

/**
 * The multiplier limits how far the system's text size setting can enlarge the text: at most to
 * one and a half times its size.
 */
const Line = ({ text, isBold = false }: { text: string; isBold?: boolean }) => (
  <Text maxFontSizeMultiplier={1.5} style={[BodyTextStyles.medium, isBold && styles.bold]}>
    {text}
  </Text>
);

/**
 * The height of the gift card follows from its width. On a window 400 wide it is 80 wide and, with
 * the ratio of 1.6, 50 high.
 */
const styles = StyleSheet.create({
  refund: { ...HeadingTextStyles.title1, color: Colors.GREEN, textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  card: { height: undefined, aspectRatio: 1.6 },
  texts: { flex: 1, gap: Spacing.X1 },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
