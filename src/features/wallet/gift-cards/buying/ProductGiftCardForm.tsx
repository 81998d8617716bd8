import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { own } from '@/core/records/own';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectGiftCardSelections } from '@/features/products/messages/orderOptions';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { type GiftCardSelections, setGiftCardSelections } from '@/features/products/state/slice';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { DeliveryDate } from './DeliveryDate';
import { deliveryMoment } from './deliveryMoment';
import { type Recipient, RecipientFields } from './RecipientFields';

/** Who gets an e-mailed gift card, with what words and when. Each change counts at once. */
export function ProductGiftCardForm() {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const { recipientEmail, message, emailDeliveryDate } =
    useProductIdSelector(selectGiftCardSelections);
  const isNew = useAppSelector((state) => !own(state.products.giftCardSelections, productId));
  const { control, formState, reset } = useForm({
    mode: 'all',
    defaultValues: { recipientEmail, message },
  });

  const isFocused = useIsFocused();
  // A card that went into the cart is forgotten, and one that is open on two tabs is changed on both.
  useEffect(() => {
    if (isNew || !isFocused) reset({ recipientEmail, message });
  }, [isNew, isFocused, recipientEmail, message, reset]);

  const keep = (changes: Partial<GiftCardSelections>) =>
    dispatch(setGiftCardSelections(changes, productId));
  /** An address that can't be one is no address: the card would go nowhere. */
  function keepWritten({ recipientEmail: address = recipientEmail, ...rest }: Partial<Recipient>) {
    keep({ ...rest, recipientEmail: ValidationRegex.emailMatch.test(address) ? address : '' });
  }

  return (
    <View style={styles.form}>
      <SectionHeader title="Recipient" />
      <RecipientFields control={control} errors={formState.errors} onChange={keepWritten} />
      <SectionHeader title="Delivery Date" />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        You may schedule a delivery date through next month
      </Text>
      <DeliveryDate
        date={deliveryMoment(emailDeliveryDate)}
        onChange={(date) => keep({ emailDeliveryDate: String(date.getTime()) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacing.X3, marginHorizontal: Spacing.GUTTER, marginTop: Spacing.X5 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
