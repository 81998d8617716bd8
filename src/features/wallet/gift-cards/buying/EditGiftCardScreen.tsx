/*
 * Lets the shopper change an emailed gift card that is already in the cart. The cart line arrives
 * as a route parameter, and its email address and message fill the form. A valid submit combines
 * the line, the typed recipient and the picked date into the payload for editCartGiftCard. The
 * page closes straight after that dispatch, so a failed edit is reported by a toast over whichever
 * screen is shown by then.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import type { EditGiftCardStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { editCartGiftCard } from '@/features/cart/lines/operations';
import { FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { DeliveryDate } from './DeliveryDate';
import { deliveryMoment } from './deliveryMoment';
import { editedGiftCard, type GiftCardLine, selectGiftCardValuesToEdit } from './editedGiftCard';
import { type Recipient, RecipientFields } from './RecipientFields';

declare module '@/core/routeParams' {
  interface RouteParams {
    /**
     * The whole line is passed, not just its id, because the edited card also takes its quantity
     * and amount from it.
     */
    [EditGiftCardStackScreens.EDIT_GIFT_CARD]: { productDetails: GiftCardLine };
  }
}

/** Changes the recipient, message and delivery date of an emailed gift card in the cart. */
export function EditGiftCardScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { productDetails } = useParams<typeof EditGiftCardStackScreens.EDIT_GIFT_CARD>();
  const { recipientEmail, message } = selectGiftCardValuesToEdit(productDetails.variantAttributes);
  const [deliveryDate, setDeliveryDate] = useState(() => new Date());
  // The defaults only fill the form when it is created. Later changes live in the form until the
  // shopper saves them.
  const { control, formState, handleSubmit } = useForm<Recipient>({
    mode: 'all',
    defaultValues: { recipientEmail, message },
  });

  // A second tap does nothing, because the page is already closing.
  const save = whileOpen((recipient: Recipient) => {
    // The moment is computed at the tap. A time of 10:00 that is saved at 10:05 has passed, so the
    // card is sent at 10:05.
    dispatch(
      editCartGiftCard({
        payload: editedGiftCard(productDetails, recipient, deliveryMoment(deliveryDate)),
        onError: () => dispatch(failureToast('Error updating gift card')),
      }),
    );
    // Doesn't wait for the edit to finish.
    navigation.goBack();
  });
  return (
    <FormPage
      backIcon="close"
      onSubmit={handleSubmit(save)}
      submitTitle="Save"
      title="Edit Gift Card"
    >
      <View style={styles.sections}>
        <FormSection title="Gift Card Details">
          <RecipientFields control={control} errors={formState.errors} />
        </FormSection>
        <FormSection>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            Scheduled Delivery Date
          </Text>
          <DeliveryDate date={deliveryDate} onChange={setDeliveryDate} />
        </FormSection>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  sections: { marginVertical: Spacing.X8 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
