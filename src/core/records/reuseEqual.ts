import { own } from './own';

/**
 * Returns the record that is already stored if the new one is equal, so that its row isn't redrawn.
 */
export function reuseEqual<T>(
  stored: { readonly [key: string]: T } | undefined,
  key: string,
  next: T,
): T {
  const current = own(stored, key);
  return current && JSON.stringify(current) === JSON.stringify(next) ? current : next;
}
