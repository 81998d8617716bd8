import type { RegistryItemModel } from '../../models';

/** What an owner can change of an item. */
export type ItemValues = Pick<
  RegistryItemModel,
  'isMostWanted' | 'purchasedQuantity' | 'requestedQuantity'
>;

/** Nobody wants none of what is on the list. */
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
