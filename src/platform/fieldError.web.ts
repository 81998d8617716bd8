/** Has a text entry tell that it is invalid, and why, with the text that shows the error. */
export const fieldErrorProps = (error: string | undefined, id: string): object =>
  error ? { 'aria-invalid': true, 'aria-describedby': id } : {};
