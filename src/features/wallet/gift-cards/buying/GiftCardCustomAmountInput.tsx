/*
 * Keeps the amount in the gift card value context up to date. A variant with a fixed amount
 * supplies it through an effect, and one with a custom amount shows a field that supplies it
 * instead. Just one of the two writes at a time.
 */
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { selectGiftCardValueFromVariant } from '@/features/products/details/orderOptions';
import { selectHasCustomAmount } from '@/features/products/details/variantSelectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useGiftCardValue } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { InputText } from '@/ui/inputs/InputText';
import { Spacing } from '@/ui/theme/spacing';
import { BELOW_MINIMUM, keptText, typedAmount } from './amount';

/** Stores the card's amount, either from the selected variant or as typed by the shopper. */
export function GiftCardCustomAmountInput() {
  const { setGiftCardValue } = useGiftCardValue();
  const isCustom = useProductIdSelector(selectHasCustomAmount);
  const amount = useProductIdSelector(selectGiftCardValueFromVariant);
  useEffect(() => {
    // With a custom amount, the field is the one that writes. Without this check, both effects
    // would set the value.
    if (!isCustom) setGiftCardValue(amount);
  }, [isCustom, amount, setGiftCardValue]);
  return isCustom && <AmountField onChange={setGiftCardValue} />;
}

function AmountField({ onChange }: { onChange: (amount: number) => void }) {
  const { control, formState, setValue } = useForm({
    mode: 'onChange',
    defaultValues: { amount: '' },
  });
  // An empty field counts as 0, which is also what the context receives until an amount is typed.
  const amount = typedAmount(useWatch({ control, name: 'amount' }));
  // Also clears the amount of the previous variant until the shopper types one.
  useEffect(() => onChange(amount), [amount, onChange]);
  return (
    <View style={styles.field}>
      <InputText
        control={control}
        errors={formState.errors}
        keyboardType="number-pad"
        name="amount"
        onChangeReplace={keptText}
        placeholderLabel="Custom amount ($1-$1000)"
        returnKeyType="done"
        rules={{
          // Both an empty text and "0" give 0 and show the message, while "1" is accepted.
          validate: (text) => typedAmount(text) > 0 || BELOW_MINIMUM,
          // Replaces the text with the amount that counts, so "25." becomes "25" and "0050"
          // becomes "50". Text without an amount stays as it is.
          onBlur: () => amount > 0 && setValue('amount', String(amount)),
        }}
        showDollarSign
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.GUTTER } });
