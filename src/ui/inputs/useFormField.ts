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

/** Where the floating label is. "Active": the field has a value, or its options were opened. */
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
  /** The id of the error text. */
  errorId: string;
  state: FieldState;
  setState: (state: FieldState) => void;
  labelState: FieldState;
  change: (value: Value) => void;
  leave: () => void;
  /** Lets the form move the focus to this field if it is the first with an error. */
  ref: (entry: { focus: () => void } | null) => void;
}

/**
 * Binds a field to its form. The form library's types depend on the values of one form, but our
 * fields work in any form. So those types are checked for callers only, by this overload.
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
  // The form may have been reset since the field was last used.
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
