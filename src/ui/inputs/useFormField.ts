import { useId, useState } from 'react';
import {
  type Control,
  type FieldError,
  type FieldErrors,
  type FieldPath,
  type FieldValues,
  get,
  type UseControllerProps,
  useController,
} from 'react-hook-form';

/** What moves the floating label: "Active" is a field that holds something, or has been used. */
export type FieldState = 'Empty' | 'Focused' | 'Active';

export interface FormFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  errors: FieldErrors<Values>;
  name?: FieldPath<Values>;
  rules?: UseControllerProps<Values>['rules'];
  placeholderLabel?: string;
  placeholderLabelDetails?: string;
}

interface FieldBinding<Values extends FieldValues> {
  control: Control<Values>;
  errors?: FieldErrors<Values>;
  name: string;
  rules?: UseControllerProps<Values>['rules'];
  defaultValue?: unknown;
}

export interface FormField<Value> {
  value: Value;
  error?: FieldError;
  /** Of the text that shows the error. */
  errorId: string;
  state: FieldState;
  setState: (state: FieldState) => void;
  labelState: FieldState;
  change: (value: Value) => void;
  leave: () => void;
  /** Lets the form put the focus on the field when it is the first with an error. */
  ref: (entry: { focus: () => void } | null) => void;
}

/**
 * A field's place in the form of its screen. The library ties its types to the values of one form;
 * the fields serve any form, so only callers see those types.
 */
export function useFormField<Values extends FieldValues, Value = string>(
  binding: FieldBinding<Values>,
): FormField<Value>;
export function useFormField({
  control,
  errors,
  name,
  rules,
  defaultValue = '',
}: FieldBinding<FieldValues>): FormField<FieldValues[string]> {
  const [state, setState] = useState<FieldState>('Empty');
  const { field } = useController({ control, name, rules, defaultValue });
  const errorId = useId();
  const value = field.value ?? '';
  const isEmpty = value === '';
  // The form may have emptied a field since it was used.
  const emptyState = state === 'Focused' ? 'Focused' : 'Empty';
  return {
    value,
    error: get(errors, name),
    errorId,
    state,
    setState,
    labelState: isEmpty ? emptyState : 'Active',
    change: field.onChange,
    leave: () => {
      setState(isEmpty ? 'Empty' : 'Active');
      field.onBlur();
    },
    ref: field.ref,
  };
}
