/*
 * Draws the email and message fields that the product form and the edit page share. The caller
 * owns the form and passes its control and errors. The keyboard's return key and the bar above the
 * keyboard both follow the same steps, from the address to the message and then out of the
 * keyboard.
 */
import { useRef } from 'react';
import type { Control, FieldErrors } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { Keyboard } from '@/platform/keyboard';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputText } from '@/ui/inputs/InputText';
import {
  KeyboardAccessoryViews,
  makeInputAccessoryViewId,
} from '@/ui/inputs/KeyboardAccessoryViews';

/**
 * Part of the ids that link the fields to their bars, so it must be the same in both places.
 */
const FORM = 'giftCardInfo';

export interface Recipient {
  recipientEmail: string;
  message: string;
}

interface RecipientFieldsProps {
  control: Control<Recipient>;
  errors: FieldErrors<Recipient>;
  /** Called with each change, even if the email address isn't complete. */
  onChange?: (change: Partial<Recipient>) => void;
}

/**
 * Without onChange, the values are only available from the caller's form. With it, the address is
 * reported without any whitespace, so a space pasted before it isn't stored.
 */
export function RecipientFields({ onChange, ...form }: RecipientFieldsProps) {
  const messageField = useRef<TextInput>(null);
  // The keys must equal the field names used for the accessory ids.
  const steps = {
    recipientEmail: { returnKeyType: 'next', nextCallback: () => messageField.current?.focus() },
    message: { returnKeyType: 'done', nextCallback: Keyboard.dismiss },
  } as const;
  return (
    <>
      <InputEmail
        {...form}
        inputAccessoryViewID={makeInputAccessoryViewId('recipientEmail', FORM)}
        name="recipientEmail"
        onChange={({ nativeEvent }) =>
          onChange?.({ recipientEmail: nativeEvent.text.replace(/\s/g, '') })
        }
        onSubmitEditing={steps.recipientEmail.nextCallback}
        placeholderLabel="Recipient E-mail*"
        returnKeyType={steps.recipientEmail.returnKeyType}
      />
      <InputText
        {...form}
        inputAccessoryViewID={makeInputAccessoryViewId('message', FORM)}
        isTextAreaBox
        name="message"
        onChange={({ nativeEvent }) => onChange?.({ message: nativeEvent.text })}
        onSubmitEditing={steps.message.nextCallback}
        placeholderLabel="Gift Message"
        placeholderLabelDetails="optional"
        ref={messageField}
        returnKeyType={steps.message.returnKeyType}
      />
      <KeyboardAccessoryViews config={steps} form={FORM} />
    </>
  );
}
