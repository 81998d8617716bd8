/*
 * Ends the checkout page with one button and the terms. The amount still to be paid after gift
 * cards decides what the button says and does: it either places the order at once or opens the
 * payment sheet, and both paths come from useCheckoutPayment. Each path sends its own event first.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Spacing } from '@/ui/theme/spacing';
import { useCheckoutPayment } from '../payment/CheckoutPayment';
import { CheckoutTermsPolicy } from './CheckoutTermsPolicy';
import { checkoutChoosePaymentMethodEvent, checkoutGiftCardOnlyEvent } from './events';

/**
 * The last step of checkout. Places the order if gift cards pay for everything; otherwise opens the
 * payment sheet.
 */
export function CheckoutFooter() {
  const amountToApply = useAppSelector(selectCartAmountToApply);
  const isPendingCart = useAppSelector(selectIsPendingCartActions);
  const { payWithGiftCards, openPaymentSheet } = useCheckoutPayment();

  function submit() {
    checkoutGiftCardOnlyEvent();
    payWithGiftCards();
  }
  function choose() {
    checkoutChoosePaymentMethodEvent();
    openPaymentSheet('dropin');
  }
  // The amount can be undefined, which is not the same as 0. Until it is known, the button shows
  // the payment method title but is disabled, so an order can't be submitted as paid too early.
  // With 0 it submits; with 25 it opens the sheet.
  const isKnown = amountToApply !== undefined;
  const isPaid = amountToApply === 0;
  return (
    <View style={styles.footer}>
      <GlobalButton
        disabled={!isKnown || isPendingCart}
        onPress={isPaid ? submit : choose}
        title={isPaid ? 'Submit Order' : ' Choose Payment Method'}
      />
      <CheckoutTermsPolicy />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: Spacing.X3 },
});
