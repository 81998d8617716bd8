import { vi } from 'vitest';

const withStacks = (_: string, value: unknown) =>
  value instanceof Error ? { ...value, text: `${value.stack}` } : value;

/**
 * Silences the console. Returns a function that gives everything printed since, and everything sent
 * to outside services, as one string.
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
