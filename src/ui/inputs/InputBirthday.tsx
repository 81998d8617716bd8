/*
 * Renders two selects that share the form's `control` and `errors` but have names of their own, so
 * the month and the day are stored as two separate values.
 */
import type { FieldValues } from 'react-hook-form';
import { InputRow } from './InputRow';
import { InputSelect } from './InputSelect';
import { SelectOptions } from './SelectOptions';
import type { FormFieldProps } from './useFormField';

/**
 * `FormFieldProps` allows a missing name. Here it is required, since two fields in one form need
 * different names.
 */
type Name<Values extends FieldValues> = NonNullable<FormFieldProps<Values>['name']>;

/**
 * `rules` is left out because the remaining props are spread into both selects.
 */
interface InputBirthdayProps<Values extends FieldValues>
  extends Omit<FormFieldProps<Values>, 'name' | 'rules'> {
  monthName: Name<Values>;
  dayName: Name<Values>;
}

/** Asks for the month and the day, not for the year. */
export const InputBirthday = <Values extends FieldValues>({
  monthName,
  dayName,
  ...field
}: InputBirthdayProps<Values>) => (
  <>
    <InputRow>
      <InputSelect
        {...field}
        label="Birth Month"
        name={monthName}
        options={SelectOptions.months}
        placeholderLabel="Birth Month"
      />
    </InputRow>
    <InputSelect
      {...field}
      label="Birth Day"
      name={dayName}
      options={SelectOptions.days}
      placeholderLabel="Birth Day"
    />
  </>
);
