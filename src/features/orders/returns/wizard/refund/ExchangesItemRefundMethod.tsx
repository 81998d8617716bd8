/*
 * Renders the refund step of a return. The shared flow supplies the answers, refundOf derives the
 * amount from them, and the order's payments decide whether there is a choice between card and
 * gift card. Pressing an option writes the method back to the flow. Submit hands the method in
 * effect to useSubmitReturn, which takes the pieces from the same flow.
 */
import { StyleSheet, Text } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { HeadingTextStyles } from '@/ui/theme/type';
import type { RefundMethod } from '../../models';
import { selectReturnItems } from '../../selectors';
import { clearReturnsErrorState } from '../../slice';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { goBack, refundOf } from '../flow';
import { ReturnSection, ReturnStepPage } from '../ReturnStepPage';
import { useSubmitReturn } from '../useSubmitReturn';
import { ExchangeReturnPaymentList } from './ExchangeReturnPaymentList';
import { GiftCardOption } from './GiftCardOption';
import { OriginalPaymentMethodBlock } from './OriginalPaymentMethodBlock';
import { hasCardChoice } from './shares';

/** Asks for the refund method, then sends the return. */
export function ExchangesItemRefundMethod() {
  const dispatch = useAppDispatch();
  const { flow, setFlow, orderNumber } = useExchangesFlow();
  const { submit, isPending, error } = useSubmitReturn();
  // Without return items for this order the list is empty, so hasCardChoice is false and the gift
  // card becomes the default.
  const payments = useParametricSelector(selectReturnItems, orderNumber)?.payments ?? [];
  const hasChoice = hasCardChoice(payments);
  // A stored choice wins. The default isn't written to the flow, so code that needs the method in
  // effect must use this value and not flow.refundMethod. Visa plus a gift card gives 'GIFT_CARD'
  // at once; Visa plus Mastercard gives undefined, which keeps Submit disabled until an option is
  // pressed.
  const method = flow.refundMethod ?? (hasChoice ? undefined : 'GIFT_CARD');
  const refund = refundOf(flow);

  // Compares with the method in effect, so that a default gift card also appears as selected.
  const optionFor = (refundMethod: RefundMethod) => ({
    refund,
    isSelected: method === refundMethod,
    onPress: () => setFlow({ ...flow, refundMethod }),
  });
  // goBack has no case of its own for the refund step: its default branch leads to the summary. It
  // keeps refundMethod, so an earlier choice is still selected when the shopper comes back here.
  function returnToSummary() {
    dispatch(clearReturnsErrorState());
    setFlow(goBack(flow));
  }
  return (
    <ReturnStepPage
      error={error}
      isPending={isPending}
      nextDisabled={!method}
      nextText="Submit"
      onPressNext={() => method && submit(method)}
      onPressPrev={returnToSummary}
    >
      <ReturnSection>
        <SectionHeader title="Your Refund" />
        <Text maxFontSizeMultiplier={1.5} style={styles.refund}>
          {FormatUtility.toCurrency(refund)}
        </Text>
      </ReturnSection>
      <ReturnSection>
        {hasChoice && <SectionHeader title="How would you like your refund?" />}
        <GiftCardOption {...optionFor('GIFT_CARD')} />
        <ExchangeReturnPaymentList {...optionFor('CREDIT_CARD')} payments={payments} />
      </ReturnSection>
      <OriginalPaymentMethodBlock payments={payments} />
    </ReturnStepPage>
  );
}

const styles = StyleSheet.create({
  refund: { ...HeadingTextStyles.title1, color: Colors.GREEN, textAlign: 'center' },
});
