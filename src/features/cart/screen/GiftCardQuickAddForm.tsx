/*
 * Draws the fields a guest fills in for a gift card. The values live in the parent's form and are
 * reached through its control, so this component can be removed and drawn again without losing
 * them. The keyboard leads from the email to the message and then closes; only the button submits.
 */
import { useRef } from 'react';
import { type Control, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputText } from '@/ui/inputs/InputText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectIsPendingAddToCart } from '../selectors';
import type { QuickGiftCard } from './useGiftCardQuickAdd';

/**
 * Serves as both the input's limit and the total in the counter, so the two can't disagree.
 */
const LONGEST_MESSAGE = 250;

interface GiftCardQuickAddFormProps {
  control: Control<QuickGiftCard>;
  /**
   * Comes wrapped in handleSubmit, so the card is added only if the fields are valid.
   */
  onSubmit: () => void;
}

/** The recipient and the message of a guest's gift card. */
export function GiftCardQuickAddForm({ control, onSubmit }: GiftCardQuickAddFormProps) {
  const { errors } = useFormState({ control });
  // Watching the message redraws the form with each change, keeping the counter current: “Happy
  // birthday” shows 14/250. An empty message has length 0 and shows no counter.
  const { length } = useWatch({ control, name: 'message' });
  // True for any pending addition to the cart, so the button also waits for other products.
  const isAdding = useAppSelector(selectIsPendingAddToCart);
  const messageField = useRef<TextInput>(null);
  const field = { control, errors };
  return (
    <View style={styles.form}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        Sending to:
      </Text>
      <InputEmail
        {...field}
        name="recipientEmail"
        onSubmitEditing={() => messageField.current?.focus()}
        placeholderLabel="Recipient email*"
        returnKeyType="next"
      />
      <View>
        {length > 0 && (
          <Text maxFontSizeMultiplier={1.5} style={styles.count}>
            {length}/{LONGEST_MESSAGE}
          </Text>
        )}
        <InputText
          {...field}
          isTextAreaBox
          maxLength={LONGEST_MESSAGE}
          name="message"
          onSubmitEditing={Keyboard.dismiss}
          placeholderLabel="Add a gift message"
          ref={messageField}
          returnKeyType="done"
          textAreaBoxHeight={2}
        />
      </View>
      <GlobalButton disabled={isAdding} onPress={onSubmit} title="Add to Cart" />
    </View>
  );
}

/**
 * The counter floats over the corner of the message box and takes up no room. The box is drawn
 * after it, so the counter needs the zIndex to stay on top.
 */
const styles = StyleSheet.create({
  form: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT },
  label: { ...BodyTextStyles.medium, color: Colors.TEXT },
  count: {
    ...BodyTextStyles.small,
    position: 'absolute',
    right: 0,
    zIndex: 1,
    color: Colors.TEXT_SUBTLE,
  },
});
