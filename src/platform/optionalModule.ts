const passOver = (name: string, error: unknown) =>
  console.warn(`${name} failed; the app goes on without it.`, error);

/**
 * An outside library, loaded on first use. One that this build lacks, or that cannot start, is
 * reported once and stays undefined.
 */
export function optionalModule<Module>(name: string, load: () => Module): () => Module | undefined {
  let module: Module | undefined;
  let isTried = false;
  return () => {
    if (!isTried) {
      isTried = true;
      try {
        module = load();
      } catch (error) {
        passOver(name, error);
      }
    }
    return module;
  };
}

/** A call into an outside service that nothing may depend on: a failure is reported and gives undefined. */
export async function guarded<Answer>(
  name: string,
  call: () => Answer,
): Promise<Awaited<Answer> | undefined> {
  try {
    return await call();
  } catch (error) {
    passOver(name, error);
    return undefined;
  }
}
