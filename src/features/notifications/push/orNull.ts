/**
 * Runs a step whose failure doesn't concern the shopper. If it fails, logs the error and returns
 * null.
 */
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
