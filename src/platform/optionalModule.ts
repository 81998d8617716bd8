const warn = (name: string, error: unknown) =>
  console.warn(`${name} failed. The app continues without it.`, error);

/**
 * Loads an outside library on first use. If the library is missing from this build or can't start,
 * warns once and returns undefined.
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
        warn(name, error);
      }
    }
    return module;
  };
}

/** Calls an optional outside service. If the call fails, warns and returns undefined. */
export async function guarded<Answer>(
  name: string,
  call: () => Answer,
): Promise<Awaited<Answer> | undefined> {
  try {
    return await call();
  } catch (error) {
    warn(name, error);
    return undefined;
  }
}
