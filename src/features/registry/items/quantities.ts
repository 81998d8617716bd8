import type { RegistryItemModel } from '../models';

/** How many of a line are still wanted. Some answers say 0 though something is missing. */
export const stillNeeded = ({
  remainingQuantity,
  requestedQuantity,
  purchasedQuantity,
}: RegistryItemModel): number =>
  Math.max(0, remainingQuantity || requestedQuantity - purchasedQuantity);

/** A line as it was before anybody bought of it, for an owner who wants to be surprised. */
export const asIfUnbought = (item: RegistryItemModel): RegistryItemModel => ({
  ...item,
  purchasedQuantity: 0,
  remainingQuantity: item.requestedQuantity,
});
