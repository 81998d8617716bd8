/*
 * Renders a password field for a react-hook-form form: a label, a text entry with a button that
 * shows or hides the text, an underline, and below it either the error or a hint. The object from
 * `useFormField` connects these parts to the form, while the visibility of the text is local state
 * that the form doesn't know about. `validateRequirements` picks both the default rules and the
 * autofill type, so sign-in and new-password forms can share the component.
 */
import { useId, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { type EntryProps, FieldEntry } from './FieldEntry';
import { FieldError } from './FieldError';
import { InputAnimatedTextLabel } from './InputAnimatedTextLabel';
import { InputBottomLine } from './InputBottomLine';
import { InputStyles } from './InputStyles';
import { type FormFieldProps, useFormField } from './useFormField';

/**
 * Feeds the length rule, its message and the hint below the field, so the three stay in step.
 */
export const MINIMUM_CHARACTER_COUNT = 8;

const required = 'Password is required';

/**
 * Each lookahead starts at the beginning of the text, so the order of the characters doesn't
 * matter. "Abcdef1!" passes, "abcdef1!" lacks the uppercase letter, and "Abcdef1-" fails because
 * only the listed characters count as special.
 */
const strongRules = {
  required,
  minLength: {
    value: MINIMUM_CHARACTER_COUNT,
    message: `Must be at least ${MINIMUM_CHARACTER_COUNT} characters`,
  },
  pattern: {
    value: /^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[!@#$%^&*(),.?":{}|<>])/,
    message:
      'Must contain at least one uppercase letter, lowercase letter, number, and special character',
  },
};

interface InputPasswordProps<Values extends FieldValues>
  extends EntryProps,
    FormFieldProps<Values> {
  /** Requires a strong password. Set it where the shopper chooses a new one. */
  validateRequirements?: boolean;
  /**
   * When false, a space takes the place of the hint, so the line keeps its height.
   */
  showHint?: boolean;
}

/**
 * The default of `rules` reads `validateRequirements`, which must therefore come before it in the
 * list. Rules from the caller replace the defaults completely, including `required`.
 */
export function InputPassword<Values extends FieldValues>({
  control,
  errors,
  name,
  validateRequirements = false,
  rules = validateRequirements ? strongRules : { required },
  placeholderLabel = 'Password',
  placeholderLabelDetails,
  showHint = true,
  ...entry
}: InputPasswordProps<Values>) {
  const field = useFormField({ control, errors, name: name ?? 'password', rules });
  const [isHidden, setIsHidden] = useState(true);
  const toggleId = useId();

  // `entry` is spread after `autoComplete` and `maxLength`, so a caller can override these two,
  // but before `secureTextEntry` and the others, which a caller can't change.
  return (
    <View>
      <InputAnimatedTextLabel
        animationState={field.labelState}
        placeholderLabel={placeholderLabel}
        placeholderLabelDetails={placeholderLabelDetails}
      />
      <View style={styles.row}>
        <FieldEntry
          autoComplete={validateRequirements ? 'new-password' : 'current-password'}
          maxLength={255}
          {...entry}
          accessibilityLabel={`${placeholderLabel} input`}
          autoCapitalize="none"
          field={field}
          secureTextEntry={isHidden}
          style={styles.entry}
        />
        <Pressable
          accessibilityLabel={isHidden ? 'Show Password' : 'Hide Password'}
          accessibilityRole="button"
          hitSlop={ICON_HIT_SLOP}
          id={toggleId}
          onPress={() => setIsHidden(!isHidden)}
          style={InputStyles.hideShowOnPress}
        >
          <Text maxFontSizeMultiplier={1.5} style={InputStyles.hideShowPasswordText}>
            {isHidden ? 'SHOW' : 'HIDE'}
          </Text>
        </Pressable>
      </View>
      <InputBottomLine errors={field.error} isFocused={field.state === 'Focused'} />
      {field.error ? (
        <View style={styles.error}>
          <FieldError error={field.error} id={field.errorId} maxFontSizeMultiplier={1.5} />
        </View>
      ) : (
        <Text maxFontSizeMultiplier={1.5} style={InputStyles.helperText}>
          {showHint ? `min. ${MINIMUM_CHARACTER_COUNT} characters` : ' '}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  entry: { flex: 1, minWidth: 0 },
  // Puts the error where other fields have theirs, and makes it as high as the hint.
  error: { marginBottom: Spacing.X2 },
});
