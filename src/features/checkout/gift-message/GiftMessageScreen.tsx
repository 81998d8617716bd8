/*
 * Lets a shopper write a gift message with the recipient's email, or an employee note which items
 * are gifts. The form starts from what the store has and keeps its own copy while it is edited.
 * Saving sends that copy with `updateGiftMessage`; success leads back, and a failure shows a toast
 * and leaves the form open. The pending flag in the store locks the fields and the page meanwhile.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectRegistryEmailForGiftMessage } from '@/features/cart/registry/selectors';
import { selectIsPendingGiftMessage } from '@/features/cart/selectors';
import { updateGiftMessage } from '@/features/cart/shipping/operations';
import { selectGiftMessageDetails } from '@/features/cart/shipping/selectors';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputText } from '@/ui/inputs/InputText';
import { filled } from '@/ui/inputs/textRules';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

const FOR_SHOPPERS = {
  title: 'Gift Message',
  heading: 'How It Works',
  text: 'Your gift message will be sent to the recipient via email once the order ships. This allows them to track the package but does not reveal the gift they will receive.',
  label: 'Gift Message*',
  maxLength: 250,
};

/** Employees tell the store which items are gifts. */
const FOR_EMPLOYEES = {
  title: 'Gift Details',
  heading: 'This is a gift, add details',
  text: 'Please note which of the items on the order are a gift.',
  label: 'Gift Details*',
  maxLength: 255,
};

/**
 * Kept outside the component, so each render passes the same object.
 */
const rules = { validate: filled('Message is required') };

/** Edits the message to the recipient of the order. */
export function GiftMessageScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Wraps the step back after saving. If the shopper has already left when the answer arrives,
  // `goBack` would otherwise close a different screen.
  const whileOpen = useWhileOpen();
  const isEmployee = useAppSelector(selectIsEmployee);
  const isPending = useAppSelector(selectIsPendingGiftMessage);
  const written = useAppSelector(selectGiftMessageDetails);
  const registryEmail = useAppSelector(selectRegistryEmailForGiftMessage);
  // Default values are read on the first render only, so later changes in the store don't
  // overwrite what is being typed. A saved email wins; the registry's is used only if the saved
  // one is empty.
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: {
      recipientEmail: written.recipientEmail || registryEmail,
      message: written.message,
    },
  });
  // The role decides the texts and also the limit: 255 characters for employees, 250 for shoppers.
  const { title, heading, text, label, maxLength } = isEmployee ? FOR_EMPLOYEES : FOR_SHOPPERS;
  // Shared by both fields, so they are locked together and show errors from the same form state.
  const entry = {
    control,
    editable: !isPending,
    errors: formState.errors,
    inputAccessoryViewID: FORM_PAGE_KEYBOARD,
  };

  // `handleSubmit` calls this only with valid values. Employees see no email field, so the email
  // is left out of their payload even though the form has a default for it.
  const save = handleSubmit(({ recipientEmail, message }) => {
    Keyboard.dismiss();
    dispatch(
      updateGiftMessage({
        payload: isEmployee ? { message } : { recipientEmail, message },
        onSuccess: whileOpen(() => navigation.goBack()),
        // Not wrapped in `whileOpen`: the shopper should learn of the failure even after leaving
        // the screen.
        onError: () => dispatch(failureToast()),
      }),
    );
  });
  return (
    <FormPage isPending={isPending} onSubmit={save} submitTitle="Add Gift Message" title={title}>
      <FormSection title={heading}>
        <Text style={styles.text}>{text}</Text>
      </FormSection>
      <FormSection title={isEmployee ? undefined : 'Gift Message'}>
        {!isEmployee && (
          <InputRow>
            <InputEmail
              {...entry}
              name="recipientEmail"
              onSubmitEditing={() => setFocus('message')}
              placeholderLabel="Recipient's Email*"
              returnKeyType="next"
            />
          </InputRow>
        )}
        <InputText
          {...entry}
          isTextAreaBox
          maxLength={maxLength}
          name="message"
          onSubmitEditing={save}
          placeholderLabel={label}
          returnKeyType="done"
          rules={rules}
          showCharacterCount
        />
      </FormSection>
    </FormPage>
  );
}

const styles = StyleSheet.create({ text: { ...BodyTextStyles.medium, color: Colors.TEXT } });
