/** Marks a text field as invalid and refers to the error text. */
export const fieldErrorProps = (error: string | undefined, id: string): object =>
  error ? { 'aria-invalid': true, 'aria-describedby': id } : {};
