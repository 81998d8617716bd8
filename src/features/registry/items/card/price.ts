import type { RegistryItemModel } from '../../models';

/** What its price tag shows; nothing when no price is known. */
export function priceOf({ price }: RegistryItemModel) {
  const modified = price.modified || price.current;
  const original = price.original || modified;
  return original > 0 ? { original, modified, restriction: '' } : null;
}
