import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useGiftCardValue } from '@/features/product-page/page/GiftCardValueContext';
import { selectHasCustomAmount } from '@/features/products/details/variantSelectors';
import { selectGiftCardValueFromVariant } from '@/features/products/messages/orderOptions';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { InputText } from '@/ui/inputs/InputText';
import { Spacing } from '@/ui/theme/spacing';
import { BELOW_MINIMUM, typedAmount } from './amount';

/** Keeps the amount of the card: that of the chosen variant, or what the shopper types. */
export function GiftCardCustomAmountInput() {
  const { setGiftCardValue } = useGiftCardValue();
  const isCustom = useProductIdSelector(selectHasCustomAmount);
  const amount = useProductIdSelector(selectGiftCardValueFromVariant);
  useEffect(() => {
    if (!isCustom) setGiftCardValue(amount);
  }, [isCustom, amount, setGiftCardValue]);
  return isCustom && <AmountField onChange={setGiftCardValue} />;
}

function AmountField({ onChange }: { onChange: (amount: number) => void }) {
  const { control, formState } = useForm<{ amount: string }>({ mode: 'onChange' });
  // Until the shopper types an amount there is none, whatever was chosen before.
  useEffect(() => onChange(0), [onChange]);
  return (
    <View style={styles.field}>
      <InputText
        control={control}
        errors={formState.errors}
        keyboardType="number-pad"
        name="amount"
        onChange={({ nativeEvent }) => onChange(typedAmount(nativeEvent.text))}
        onChangeReplace={(text) => (/\d/.test(text) ? String(typedAmount(text)) : '')}
        placeholderLabel="Custom amount ($1-$1000)"
        returnKeyType="done"
        rules={{ validate: (text) => Number(text) > 0 || BELOW_MINIMUM }}
        showDollarSign
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.GUTTER } });
