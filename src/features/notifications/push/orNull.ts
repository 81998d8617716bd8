/** A step that the shopper never hears of: when it fails, the console tells, and it gives null. */
export async function orNull<Value>(
  failure: string,
  step: () => Value | Promise<Value>,
): Promise<Value | null> {
  try {
    return await step();
  } catch (error) {
    console.error(failure, error);
    return null;
  }
}
