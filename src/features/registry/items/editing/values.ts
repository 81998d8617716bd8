import type { RegistryItemModel } from '../../models';

/** The values of an item that the owner can change. */
export type ItemValues = Pick<
  RegistryItemModel,
  'isMostWanted' | 'purchasedQuantity' | 'requestedQuantity'
>;

/** The wanted quantity is at least 1. */
export const valuesOf = ({
  isMostWanted,
  purchasedQuantity,
  requestedQuantity,
}: ItemValues): ItemValues => ({
  isMostWanted,
  purchasedQuantity,
  requestedQuantity: requestedQuantity || 1,
});

export const changesOf = (item: ItemValues, values: ItemValues): Partial<ItemValues> =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => item[name as keyof ItemValues] !== value),
  );
