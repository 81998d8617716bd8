import type { RegistryItemModel } from '../models';

/** How many of an item are still needed. Some responses wrongly say 0. */
export const stillNeeded = ({
  remainingQuantity,
  requestedQuantity,
  purchasedQuantity,
}: RegistryItemModel): number =>
  Math.max(0, remainingQuantity || requestedQuantity - purchasedQuantity);

/** Hides purchases from an owner who wants to be surprised. */
export const asIfUnbought = (item: RegistryItemModel): RegistryItemModel => ({
  ...item,
  purchasedQuantity: 0,
  remainingQuantity: item.requestedQuantity,
});
