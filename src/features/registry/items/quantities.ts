import type { RegistryItemModel } from '../models';

/** How many of a line are still wanted. Some answers say 0 though something is missing. */
export const stillNeeded = ({
  remainingQuantity,
  requestedQuantity,
  purchasedQuantity,
}: RegistryItemModel): number =>
  Math.max(0, remainingQuantity || requestedQuantity - purchasedQuantity);
