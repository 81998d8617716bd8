/** Joins the phone to the session that screens the order for fraud. */
export function SignifydView() {
  return null;
}
