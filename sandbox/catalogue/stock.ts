import type { Variant } from './product';

/** The quantity in a store. Without `storeId`, all stock, because any of it can be shipped. */
export const availableAt = ({ stock }: Variant, storeId: string | null = null): number =>
  storeId ? (stock[storeId] ?? 0) : Object.values(stock).reduce((sum, count) => sum + count, 0);

const FEW = 12;

/** The stock of a variant, as the mobile API sends it. */
export function availabilityOf(variant: Variant, storeId: string | null = null) {
  const available = availableAt(variant, storeId);
  return {
    isInStock: available > 0,
    isComingSoon: variant.comingSoon !== undefined,
    isBelowLowInventoryThreshold: available > 0 && available < FEW,
    availableQuantity: available,
  };
}
