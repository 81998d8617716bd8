/*
 * Decides which items pass a filter, for plain lists and for lists with headings. In the latter, a
 * heading stays only if an item directly follows it once the items have been filtered.
 */
import type { RegistryItemModel } from '../../models';
import type { GroupedRegistryItem } from '../selectors';

export const RegistryFilterValue = {
  ALL: 'all',
  STILL_NEEDED: 'still_needed',
  PURCHASED: 'purchased',
} as const;
export type RegistryFilterValue = (typeof RegistryFilterValue)[keyof typeof RegistryFilterValue];

/**
 * A requested quantity of 0 counts as 1, so 0 of 0 is not bought, while 3 of 2 is.
 */
const isBought = ({ purchasedQuantity, requestedQuantity }: RegistryItemModel) =>
  purchasedQuantity >= (requestedQuantity || 1);

const PASSES: Record<RegistryFilterValue, (item: RegistryItemModel) => boolean> = {
  all: () => true,
  still_needed: (item) => !isBought(item),
  purchased: isBought,
};

export const filterItems = (items: RegistryItemModel[], filter: RegistryFilterValue) =>
  items.filter(PASSES[filter]);

/** Removes categories that are empty after filtering. */
export const filterGroups = (entries: GroupedRegistryItem[], filter: RegistryFilterValue) =>
  entries
    .filter((entry) => entry.type === 'category' || PASSES[filter](entry.item))
    .filter((entry, place, left) => entry.type === 'item' || left[place + 1]?.type === 'item');
