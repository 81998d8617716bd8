interface FieldErrorProps {
  accessibilityHint?: string;
}

/** Has a text entry tell what is wrong with it. `id` is that of the text that shows the error. */
export const fieldErrorProps = (error: string | undefined, _id: string): FieldErrorProps => ({
  accessibilityHint: error,
});
