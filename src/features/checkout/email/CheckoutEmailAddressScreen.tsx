/*
 * A form for the cart's email address and the choice about promotions, with its own header, footer
 * and keyboard bar. The footer button and the bar above the keyboard share one `save`, so both
 * validate, dispatch and close in the same way. The fields are prefilled from the cart or the
 * account.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateCartEmailAddress } from '@/features/cart/addresses/operations';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { updateEmailOptIn } from '@/features/cart/slice';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputSection } from '@/ui/inputs/InputSection';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { LayoutStyles } from '@/ui/theme/spacing';
import { CheckoutFooterStyles } from '../page/CheckoutFooterStyles';

/**
 * Links the email field to its keyboard bar. The field and the bar have to use the same id, or the
 * bar doesn't appear for this field.
 */
const KEYBOARD_BAR = 'checkoutEmail';

/** Where the confirmation goes, and whether more may come there. */
export function CheckoutEmailAddressScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Keeps the footer's button clear of the bottom edge; the value is added to the shared bar style
  // below.
  const paddingBottom = usePaddingBottom();
  const cartEmail = useAppSelector(selectCartEmailAddress);
  const accountEmail = useAppSelector((state) => selectAccountInfo(state)?.email);
  // Takes the first address that isn't empty: the cart's, then the account's, then an empty
  // string, which keeps the field a controlled input. Later changes in the store don't alter what
  // is already in the form.
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { email: cartEmail || accountEmail || '', optIn: true },
  });
  // Wrapped by `handleSubmit`, which validates first. With an invalid address none of these steps
  // happen and `formState.errors` is filled instead.
  const save = handleSubmit(({ email, optIn }) => {
    Keyboard.dismiss();
    dispatch(updateCartEmailAddress(email));
    // Sent on each save, even if the choice is unchanged, and independently of whether the address
    // update succeeds.
    dispatch(updateEmailOptIn(optIn));
    navigation.goBack();
  });
  // Spread into both inputs. Each finds its value by its name, so "email" and "optIn" have to
  // match the keys of the default values and those read in `save`.
  const form = { control, errors: formState.errors };

  // Only the fields are inside the scroll view, so the header and the save button stay in place
  // while the form scrolls.
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader
        backText="Cancel"
        textAlign="center"
        title={cartEmail ? 'Edit Email' : 'Add Email'}
        titleStyle="secondary"
      />
      <KeyboardAwareScrollView>
        <InputSection>
          <InputEmail
            {...form}
            autoFocus
            inputAccessoryViewID={KEYBOARD_BAR}
            name="email"
            onSubmitEditing={Keyboard.dismiss}
            placeholderLabel="Email Address"
            returnKeyType="done"
          />
        </InputSection>
        <InputSection>
          <InputCheckbox
            {...form}
            label="Yes, I would like to receive emails about promotions, new products & events."
            name="optIn"
          />
        </InputSection>
      </KeyboardAwareScrollView>
      <View style={[CheckoutFooterStyles.bar, { paddingBottom }]}>
        <GlobalButton onPress={save} title="Save" />
      </View>
      <KeyboardAccessoryViewButton
        inputAccessoryViewId={KEYBOARD_BAR}
        onPress={save}
        title="Save"
        variant="secondary"
      />
    </View>
  );
}
