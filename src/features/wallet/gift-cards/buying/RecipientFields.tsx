import { useRef } from 'react';
import type { Control, FieldErrors } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { Keyboard } from '@/platform/keyboard';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';

const MESSAGE_BAR = 'giftCardMessage';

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

export function RecipientFields({ onChange, ...form }: RecipientFieldsProps) {
  const messageField = useRef<TextInput>(null);
  return (
    <>
      <InputEmail
        {...form}
        name="recipientEmail"
        onChange={({ nativeEvent }) =>
          onChange?.({ recipientEmail: nativeEvent.text.replace(/\s/g, '') })
        }
        onSubmitEditing={() => messageField.current?.focus()}
        placeholderLabel="Recipient E-mail*"
        returnKeyType="next"
      />
      <InputText
        {...form}
        inputAccessoryViewID={MESSAGE_BAR}
        isTextAreaBox
        name="message"
        onChange={({ nativeEvent }) => onChange?.({ message: nativeEvent.text })}
        onSubmitEditing={Keyboard.dismiss}
        placeholderLabel="Gift Message"
        placeholderLabelDetails="optional"
        ref={messageField}
        returnKeyType="done"
      />
      <KeyboardAccessoryViewButton inputAccessoryViewId={MESSAGE_BAR} onPress={Keyboard.dismiss} />
    </>
  );
}
