/*
 * Stacks the parts that simple form fields have in common. The caller creates `field` with
 * `useFormField` and passes it in, and the label, input, underline and error all read from that
 * one object.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { FieldEntry } from './FieldEntry';
import { FieldError } from './FieldError';
import { InputAnimatedTextLabel } from './InputAnimatedTextLabel';
import { InputBottomLine } from './InputBottomLine';

interface LabeledEntryProps extends ComponentProps<typeof FieldEntry> {
  placeholderLabel: string;
  placeholderLabelDetails?: string;
  /**
   * The largest font scale for the error text. If left out, `FieldError` decides.
   */
  errorScale?: number;
  /**
   * Shown below the error.
   */
  children?: ReactNode;
}

/** A text input with its label, underline and error. */
export function LabeledEntry({
  placeholderLabel,
  placeholderLabelDetails,
  errorScale,
  field,
  children,
  ...entry
}: LabeledEntryProps) {
  // The remaining props go to `FieldEntry` unchanged, so a caller sets keyboard, autofill and
  // length there.
  return (
    <View>
      <InputAnimatedTextLabel
        animationState={field.labelState}
        placeholderLabel={placeholderLabel}
        placeholderLabelDetails={placeholderLabelDetails}
      />
      <FieldEntry {...entry} field={field} />
      <InputBottomLine errors={field.error} isFocused={field.state === 'Focused'} />
      <FieldError error={field.error} id={field.errorId} maxFontSizeMultiplier={errorScale} />
      {children}
    </View>
  );
}
