/*
 * Connects `Checkbox` to a boolean in a form. A press goes to the form through `field.change`, the
 * form's value comes back as the tick, and an error is shown above the box.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { Checkbox } from './Checkbox';
import { FieldError } from './FieldError';
import { type FormFieldProps, useFormField } from './useFormField';

interface InputCheckboxProps<Values extends FieldValues>
  extends Pick<FormFieldProps<Values>, 'control' | 'errors' | 'rules'> {
  name: NonNullable<FormFieldProps<Values>['name']>;
  label: string;
  defaultValue?: boolean;
}

/** A checkbox bound to a form. */
export function InputCheckbox<Values extends FieldValues>({
  label,
  ...binding
}: InputCheckboxProps<Values>) {
  const field = useFormField<Values, boolean>(binding);
  // `!!` shows a value that isn't set as unticked.
  return (
    <View>
      <FieldError error={field.error} maxFontSizeMultiplier={2} />
      <Checkbox label={label} onChange={field.change} value={!!field.value} />
    </View>
  );
}
