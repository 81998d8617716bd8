import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectRegistryEmailForGiftMessage } from '@/features/cart/registry/selectors';
import { selectIsPendingGiftMessage } from '@/features/cart/selectors';
import { updateGiftMessage } from '@/features/cart/shipping/operations';
import { selectGiftMessageDetails } from '@/features/cart/shipping/selectors';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputSection } from '@/ui/inputs/InputSection';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { CheckoutFooterStyles } from '../page/CheckoutFooterStyles';

const KEYBOARD_BAR = 'giftMessage';

const FOR_SHOPPERS = {
  title: 'Gift Message',
  heading: 'How It Works',
  text: 'Your gift message will be sent to the recipient via email once the order ships. This allows them to track the package but does not reveal the gift they will receive.',
  label: 'Gift Message*',
  maxLength: 250,
};

/** Employees tell the store what is a gift. */
const FOR_EMPLOYEES = {
  title: 'Gift Details',
  heading: 'This is a gift, add details',
  text: 'Please note which of the items on the order are a gift.',
  label: 'Gift Details*',
  maxLength: 255,
};

const rules = { validate: (text: string) => Boolean(text.trim()) || 'Message is required' };

/** Writes to whoever gets the order. */
export function GiftMessageScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const paddingBottom = usePaddingBottom();
  const isEmployee = useAppSelector(selectIsEmployee);
  const isPending = useAppSelector(selectIsPendingGiftMessage);
  const written = useAppSelector(selectGiftMessageDetails);
  const registryEmail = useAppSelector(selectRegistryEmailForGiftMessage);
  const { control, formState, handleSubmit } = useForm({
    defaultValues: {
      recipientEmail: written.recipientEmail || registryEmail,
      message: written.message,
    },
  });
  const messageField = useRef<TextInput>(null);
  const { title, heading, text, label, maxLength } = isEmployee ? FOR_EMPLOYEES : FOR_SHOPPERS;

  const save = handleSubmit(({ recipientEmail, message }) => {
    Keyboard.dismiss();
    dispatch(
      updateGiftMessage({
        payload: isEmployee ? { message } : { recipientEmail, message },
        onSuccess: whileOpen(() => navigation.goBack()),
      }),
    );
  });
  const form = {
    control,
    editable: !isPending,
    errors: formState.errors,
    inputAccessoryViewID: KEYBOARD_BAR,
  };
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader backText="Cancel" textAlign="center" title={title} titleStyle="secondary" />
      <KeyboardAwareScrollView>
        <InputSection>
          <SectionHeader title={heading} />
          <Text style={styles.text}>{text}</Text>
        </InputSection>
        <InputSection>
          {!isEmployee && (
            <>
              <SectionHeader title="Gift Message" />
              <InputEmail
                {...form}
                name="recipientEmail"
                onSubmitEditing={() => messageField.current?.focus()}
                placeholderLabel="Recipient's Email*"
                returnKeyType="next"
              />
            </>
          )}
          <InputText
            {...form}
            isTextAreaBox
            maxLength={maxLength}
            name="message"
            onSubmitEditing={save}
            placeholderLabel={label}
            ref={messageField}
            returnKeyType="done"
            rules={rules}
            showCharacterCount
          />
        </InputSection>
      </KeyboardAwareScrollView>
      <View style={[CheckoutFooterStyles.bar, { paddingBottom }]}>
        <GlobalButton
          disabled={isPending}
          isLoading={isPending}
          onPress={save}
          title="Add Gift Message"
        />
      </View>
      <KeyboardAccessoryViewButton
        disabled={isPending}
        inputAccessoryViewId={KEYBOARD_BAR}
        onPress={save}
        title="Add Gift Message"
        variant="secondary"
      />
    </View>
  );
}

const styles = StyleSheet.create({ text: { ...BodyTextStyles.medium, color: Colors.TEXT } });
