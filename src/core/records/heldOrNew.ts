import { own } from './own';

/** A record that says nothing new stays the one that is held, so that its row isn't drawn again. */
export function heldOrNew<T>(
  held: { readonly [key: string]: T } | undefined,
  key: string,
  next: T,
): T {
  const before = own(held, key);
  return before && JSON.stringify(before) === JSON.stringify(next) ? before : next;
}
