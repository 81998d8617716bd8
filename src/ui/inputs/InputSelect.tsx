/*
 * Renders a form field whose value is chosen from a list in a bottom sheet instead of typed. A
 * press on the box or a call to `focus` marks the field as focused and opens the sheet; choosing
 * an option stores its value and closes the sheet. The box then looks the stored value up in
 * `options` to show its name.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type ScrollView, View } from 'react-native';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { useSheet } from '@/ui/sheets/useSheet';
import { DropdownBox } from './DropdownBox';
import { FieldError } from './FieldError';
import { InputAnimatedTextLabel } from './InputAnimatedTextLabel';
import { InputSelectOption } from './InputSelectOption';
import type { SelectOption } from './SelectOptions';
import { type FormFieldProps, useFormField } from './useFormField';

interface InputSelectProps<Values extends FieldValues> extends FormFieldProps<Values> {
  /**
   * Required here, since this component has no default name to fall back on.
   */
  name: NonNullable<FormFieldProps<Values>['name']>;
  ref?: Ref<{ focus: () => void }>;
  /**
   * The names serve as React keys, so they must be unique within the list.
   */
  options?: readonly SelectOption[];
  /** The title of the sheet. */
  label?: string;
  onSelectionChange?: (value: SelectOption['value']) => void;
}

/** A field that shows its options in a sheet. */
export function InputSelect<Values extends FieldValues>({
  control,
  errors,
  name,
  rules,
  ref,
  options = [],
  label,
  placeholderLabel = '',
  placeholderLabelDetails,
  onSelectionChange,
}: InputSelectProps<Values>) {
  // The second type argument lets the field hold numbers as well as strings.
  const field = useFormField<Values, SelectOption['value']>({ control, errors, name, rules });
  const { showSheet, openSheet, closeSheet } = useSheet();
  const list = useRef<ScrollView>(null);

  function focus() {
    field.setState('Focused');
    openSheet();
  }
  // Passed to the sheet as `onClose`, so the field gives up its focused state there and not in
  // `choose`.
  function leave() {
    field.setState('Active');
    closeSheet();
  }
  // The field gets the value before `onSelectionChange` runs. `close` is the function that the
  // sheet hands to its content, not `closeSheet`.
  function choose(value: SelectOption['value'], close: () => void) {
    field.change(value);
    close();
    onSelectionChange?.(value);
  }
  useImperativeHandle(ref, () => ({ focus }));
  // There is no text input to focus, so the field's own ref gets the same handle as the caller's:
  // focusing the field opens the sheet.
  useImperativeHandle(field.ref, () => ({ focus }));

  // The comparison is strict: a stored "2" doesn't match an option with the value 2. Without a
  // match, the box shows the stored value itself as text.
  const chosen = options.find(({ value }) => value === field.value);
  return (
    <View>
      <InputAnimatedTextLabel
        animationState={field.state === 'Active' ? 'Active' : field.labelState}
        placeholderLabel={placeholderLabel}
        placeholderLabelDetails={placeholderLabelDetails}
      />
      <DropdownBox
        errors={errors}
        name={name}
        onPress={focus}
        placeholder={placeholderLabel}
        value={chosen?.name ?? String(field.value)}
      />
      <FieldError error={field.error} maxFontSizeMultiplier={1.5} />
      {showSheet && (
        <BottomSheet
          onClose={leave}
          onOpen={openSheet}
          renderComponent={(close) => (
            <SheetBody ref={list}>
              {options.map((option) => (
                <InputSelectOption
                  isSelected={option.value === field.value}
                  key={option.name}
                  name={option.name}
                  onLayout={(y) => list.current?.scrollTo({ y, animated: false })}
                  onPress={() => choose(option.value, close)}
                />
              ))}
            </SheetBody>
          )}
          title={label}
        />
      )}
    </View>
  );
}
