/*
 * Edits the email address of the cart in a form that starts with the best known address. A valid
 * form is written to the store as two separate updates, and the screen closes right after.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { selectAccountInfo } from '@/api/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateCartEmailAddress } from '@/features/cart/addresses/operations';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { updateEmailOptIn } from '@/features/cart/slice';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { InputEmail } from '@/ui/inputs/InputEmail';

/** Asks for the email address for the order confirmation, and whether to send promotions. */
export function CheckoutEmailAddressScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const cartEmail = useAppSelector(selectCartEmailAddress);
  const accountEmail = useAppSelector((state) => selectAccountInfo(state)?.email);
  // The defaults count for the first render only, so an account address that arrives later doesn't
  // fill the field. `||` also skips an empty cart address. The checkbox starts ticked on each
  // visit, whatever was chosen before.
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { email: cartEmail || accountEmail || '', optIn: true },
  });
  const form = { control, errors: formState.errors };

  // The callback runs only when validation passes; otherwise nothing is dispatched and the screen
  // stays open with its errors.
  const save = handleSubmit(({ email, optIn }) => {
    Keyboard.dismiss();
    // Not awaited, so the screen closes before the outcome is known.
    dispatch(updateCartEmailAddress(email));
    dispatch(updateEmailOptIn(optIn));
    navigation.goBack();
  });
  // The title follows the cart alone: with only an account address filled in, it still says "Add
  // Email".
  return (
    <FormPage onSubmit={save} submitTitle="Save" title={cartEmail ? 'Edit Email' : 'Add Email'}>
      <FormSection>
        <InputEmail
          {...form}
          autoFocus
          inputAccessoryViewID={FORM_PAGE_KEYBOARD}
          onSubmitEditing={Keyboard.dismiss}
          placeholderLabel="Email Address"
          returnKeyType="done"
        />
      </FormSection>
      <FormSection>
        <InputCheckbox
          {...form}
          label="Yes, I would like to receive emails about promotions, new products & events."
          name="optIn"
        />
      </FormSection>
    </FormPage>
  );
}
