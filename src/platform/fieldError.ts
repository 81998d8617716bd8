interface FieldErrorProps {
  accessibilityHint?: string;
}

/** Tells screen readers what is wrong with a text field. `id` is the id of the error text. */
export const fieldErrorProps = (error: string | undefined, _id: string): FieldErrorProps => ({
  accessibilityHint: error,
});
