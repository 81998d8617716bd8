import { vi } from 'vitest';

const withStacks = (_: string, value: unknown) =>
  value instanceof Error ? { ...value, text: `${value.stack}` } : value;

/**
 * Keeps the console quiet from now on. Gives all that was printed there, and all that the outside
 * services were told, as one text.
 */
export function watchLogs(): () => string {
  const printed: unknown[][] = [];
  for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    vi.spyOn(console, level).mockImplementation((...texts) => {
      printed.push(texts);
    });
  }
  return () => JSON.stringify([printed, globalThis.__reports ?? []], withStacks);
}
