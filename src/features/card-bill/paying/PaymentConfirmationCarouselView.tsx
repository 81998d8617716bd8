/*
 * Shows the result at the end of the flow, for a single payment or for AutoPay. The day of a
 * payment comes from the store if the card's payment is found there, and otherwise from the form.
 * AutoPay shows no day but a reminder to go on paying. Close goes through the same hook as the
 * flow's header.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import { useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { BottomBar } from '@/ui/screens/BottomBar';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { ENROLLING } from '../auto-pay/useAutoPaySubmit';
import { selectPaymentMadeDetails } from '../selectors';
import type { PaymentFlow } from './usePaymentFlow';

/**
 * If the form holds "2099-02-20" but the stored payment has "2099-02-23", the text says February
 * 23, 2099. With neither day, `day && …` gives no sentence at all, so a missing date is never
 * formatted.
 */
export function PaymentConfirmationCarouselView({ flow }: { flow: PaymentFlow }) {
  const { cardId, formState, isAutoPay } = flow;
  // Looked up by card, so a payment made for another card can't supply the day.
  const made = useParametricSelector(selectPaymentMadeDetails, cardId);
  // The bank may have moved the payment to another day. Once it is processed, it is no longer listed.
  const day = made?.effectiveDate || formState.effectiveDate;
  // Unlike the header's `leave`, this passes no function to run on the way out.
  const close = useHeaderBack({});
  return (
    <View style={LayoutStyles.fill}>
      <ScrollView contentContainerStyle={styles.content}>
        <Icons.CircleCheck color={Colors.GREEN} size={72} />
        {!isAutoPay && (
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Thank You
          </Text>
        )}
        <Heading style={styles.title}>{isAutoPay ? ENROLLING : 'Payment Scheduled'}</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {isAutoPay
            ? 'Please continue to make any required payments until AutoPay is confirmed on your next billing statement'
            : day && `Your payment will process on\n${getFormattedDate(day, 'MMMM DD, YYYY')}.`}
        </Text>
      </ScrollView>
      <BottomBar>
        <GlobalButton onPress={close} title="Close" variant="tertiary" />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X4,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title2, textAlign: 'center', color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
