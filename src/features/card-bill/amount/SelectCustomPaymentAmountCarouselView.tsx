/*
 * Asks for a payment amount of the customer's own and hands it on as a number. The typed text is
 * watched and checked at each change, which sets the error and the state of the button; the
 * pattern rule of the form is checked on submitting. The selected card supplies the minimum
 * payment to show and the balance to compare with.
 */
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { FormatUtility } from '@/core/format/money';
import { useParametricSelector } from '@/core/store/hooks';
import { selectFormattedPaymentDueDate } from '@/features/card/accounts/selectors';
import { Keyboard } from '@/platform/keyboard';
import { InputText } from '@/ui/inputs/InputText';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectCardAccountPaymentAmounts } from '../amounts';
import { StepPage } from '../paying/StepPage';
import { amountError, typedAmount } from './customAmount';

/**
 * Looks at the form of the text only. The field takes at most seven characters, such as 1234.56.
 */
const rules = { pattern: { value: ValidationRegex.currency, message: 'Invalid amount entered' } };

interface SelectCustomPaymentAmountCarouselViewProps {
  cardId: string;
  isAutoPay?: boolean;
  isPending?: boolean;
  onSubmit: (amount: number) => void;
}

export function SelectCustomPaymentAmountCarouselView({
  cardId,
  isAutoPay = false,
  isPending = false,
  onSubmit,
}: SelectCustomPaymentAmountCarouselViewProps) {
  const { paymentDueAmount, currentBalance } = useParametricSelector(
    selectCardAccountPaymentAmounts,
    cardId,
  );
  const dueDate = useParametricSelector(selectFormattedPaymentDueDate, cardId);
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { customAmount: '' },
  });
  const amount = typedAmount(useWatch({ control, name: 'customAmount' }));
  // Autopay passes no balance, since its monthly amount isn't measured against what is owed today.
  const excess = amountError(amount, isAutoPay ? undefined : currentBalance);
  // Zero gives no message but still keeps the button disabled, so an untouched field shows no
  // error.
  const canContinue = amount > 0 && !excess;

  // The keyboard's done key calls this too and doesn't know about the disabled button, so the
  // conditions are checked again. Without that, an amount of 0 or a second submission while one is
  // pending could get through.
  const submit = handleSubmit(() => {
    if (!canContinue || isPending) return;
    Keyboard.dismiss();
    onSubmit(amount);
  });
  return (
    <StepPage
      buttonTitle="Continue"
      disabled={!canContinue}
      errorMessage={excess}
      isPending={isPending}
      onSubmit={submit}
      title={excess ? undefined : 'Custom Amount'}
    >
      <View style={styles.content}>
        {paymentDueAmount !== undefined && (
          <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.medium}>
            {`Minimum payment of ${FormatUtility.toCurrency(paymentDueAmount)}\ndue by ${dueDate}`}
          </Text>
        )}
        <InputText
          control={control}
          errors={formState.errors}
          keyboardType="decimal-pad"
          maxLength={7}
          name="customAmount"
          onSubmitEditing={submit}
          placeholderLabel={isAutoPay ? 'Monthly Autopay Amount' : 'Payment Amount'}
          returnKeyType="done"
          rules={rules}
          showDollarSign
        />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.X6, marginTop: Spacing.X2, paddingHorizontal: Spacing.GUTTER_TEXT },
});
