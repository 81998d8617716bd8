/*
 * Connects `Calendar` to a form and to the screen at once. A pick is written to the form and then
 * handed to `onDateChange`. The calendar draws `chosenDate` and not the form's value.
 */
import type { FieldValues } from 'react-hook-form';
import type { DateLimits } from '@/core/dates/calendar';
import { useToday } from '@/core/dates/useToday';
import { Calendar } from './Calendar';
import { type FormFieldProps, useFormField } from './useFormField';

interface InputDateTimePickerProps<Values extends FieldValues>
  extends DateLimits,
    Pick<FormFieldProps<Values>, 'control' | 'name' | 'rules'>,
    Partial<Pick<FormFieldProps<Values>, 'errors'>> {
  /** The date to show. The screen must update it when `onDateChange` is called. */
  chosenDate?: Date;
  onDateChange: (date: Date) => void;
}

/** A calendar bound to a form. */
export function InputDateTimePicker<Values extends FieldValues>({
  control,
  name,
  rules,
  chosenDate,
  onDateChange,
  minimumDate,
  maximumDate,
}: InputDateTimePickerProps<Values>) {
  // Used both as the field's default and as the date on display while there is no `chosenDate`, so
  // the two start from the same day.
  const today = useToday();
  const { change } = useFormField<Values, Date>({
    control,
    name: name ?? 'unknown',
    rules,
    defaultValue: today,
  });
  return (
    <Calendar
      date={chosenDate ?? today}
      maximumDate={maximumDate}
      minimumDate={minimumDate}
      onChange={(date) => {
        change(date);
        onDateChange(date);
      }}
    />
  );
}
