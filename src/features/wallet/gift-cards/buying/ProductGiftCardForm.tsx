/*
 * Collects who receives an emailed gift card and when, for the product in ProductIdContext. The
 * store holds the selections, and the form holds a copy of the texts for editing and validation.
 * Typing updates both, and an effect copies the stored texts back into the form when they were
 * changed from outside.
 */
import { use, useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { selectGiftCardSelections } from '@/features/products/details/orderOptions';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { type GiftCardSelections, setGiftCardSelections } from '@/features/products/state/slice';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { DeliveryDate } from './DeliveryDate';
import { RecipientFields } from './RecipientFields';

/**
 * The recipient, message and delivery date of an emailed gift card. Changes are stored as the
 * shopper types.
 */
export function ProductGiftCardForm() {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  // The delivery date is a text of milliseconds. It needs Number before it becomes a Date, and is
  // turned back into such a text when the shopper picks another day.
  const { recipientEmail, message, emailDeliveryDate } =
    useProductIdSelector(selectGiftCardSelections);
  const { control, formState, getValues, reset } = useForm({
    mode: 'all',
    defaultValues: { recipientEmail, message },
  });

  // The values can also change elsewhere: when the card is added to the cart, or on another tab
  // that shows the same card.
  useEffect(() => {
    const typed = getValues();
    // After the shopper's own typing, both sides are usually equal already. Resetting the form
    // then would needlessly discard its errors and its record of touched fields.
    if (typed.recipientEmail !== recipientEmail || typed.message !== message) {
      reset({ recipientEmail, message });
    }
  }, [recipientEmail, message, getValues, reset]);

  // Takes only the fields that changed, so typing a message doesn't send an old address along.
  const store = (changes: Partial<GiftCardSelections>) =>
    dispatch(setGiftCardSelections(changes, productId));

  return (
    <View style={styles.form}>
      <SectionHeader title="Recipient" />
      <RecipientFields control={control} errors={formState.errors} onChange={store} />
      <SectionHeader title="Delivery Date" />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        You may schedule a delivery date through next month
      </Text>
      <DeliveryDate
        date={new Date(Number(emailDeliveryDate))}
        onChange={(date) => store({ emailDeliveryDate: String(date.getTime()) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacing.X3, marginHorizontal: Spacing.GUTTER, marginTop: Spacing.X5 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
