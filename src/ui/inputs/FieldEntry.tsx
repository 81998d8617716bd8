/*
 * Renders a `TextInput` whose text, focus style and error come from a `FormField`, and reports
 * typing, focus and blur back to it. The order of the props matters: `entry` is spread after
 * `onChangeText` and `value`, so a caller can replace these, but before `onFocus` and `ref`, which
 * therefore stay in the field's hands.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import { fieldErrorProps } from '@/platform/fieldError';
import { isAndroid } from '@/platform/os';
import {
  BASE_INPUT_HEIGHT,
  InputStyles,
  inputFocusedColor,
  inputUnfocusedColor,
} from './InputStyles';
import type { FormField } from './useFormField';

/** The `TextInput` props that a screen can set. The field sets all others. */
export type EntryProps = Omit<
  TextInputProps,
  | 'accessibilityLabel'
  | 'blurOnSubmit'
  | 'defaultValue'
  | 'maxFontSizeMultiplier'
  | 'multiline'
  | 'onBlur'
  | 'onChangeText'
  | 'onEndEditing'
  | 'onFocus'
  | 'spellCheck'
  | 'style'
  | 'submitBehavior'
  | 'value'
> & { ref?: Ref<TextInput> };

interface FieldEntryProps extends Omit<TextInputProps, 'ref'> {
  ref?: Ref<TextInput>;
  field: FormField<string>;
  style?: StyleProp<TextStyle>;
}

/** The `TextInput` of a field, bound to its form. */
export function FieldEntry({ ref, field, style, blurOnSubmit, onBlur, ...entry }: FieldEntryProps) {
  const { fontScale } = useWindowDimensions();
  // All other states share the idle style.
  const isFocused = field.state === 'Focused';

  // An input takes one ref, but both the form and the caller need it. The caller's can be a
  // function or an object. The result of a function is returned so that a cleanup function reaches
  // React.
  function attach(input: TextInput | null) {
    field.ref(input);
    if (typeof ref === 'function') return ref(input);
    if (ref) ref.current = input;
  }

  return (
    <TextInput
      {...fieldErrorProps(field.error?.message, field.errorId)}
      maxFontSizeMultiplier={1.5}
      onChangeText={field.change}
      value={field.value}
      {...entry}
      // Browsers ignore `submitBehavior`.
      blurOnSubmit={entry.submitBehavior === 'submit' || (isAndroid() ? false : blurOnSubmit)}
      onBlur={(event) => {
        // `onBlur` is taken out of `entry` so that it runs in addition to `leave` and doesn't
        // replace it.
        field.leave();
        onBlur?.(event);
      }}
      onFocus={() => field.setState('Focused')}
      ref={attach}
      style={[
        InputStyles.input,
        isFocused ? styles.focused : styles.idle,
        { height: BASE_INPUT_HEIGHT * fontScale },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  focused: { color: inputFocusedColor, fontWeight: 500 },
  idle: { color: inputUnfocusedColor, fontWeight: 400 },
});
