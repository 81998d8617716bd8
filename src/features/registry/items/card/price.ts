import type { RegistryItemModel } from '../../models';

/** The price to show, or null if it isn't known. */
export function priceOf({ price }: RegistryItemModel) {
  const modified = price.modified || price.current;
  const original = price.original || modified;
  return original > 0 ? { original, modified, restriction: '' } : null;
}
