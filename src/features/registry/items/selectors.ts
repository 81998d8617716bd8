/*
 * Derives the item lists of a registry from the store in memoized steps: the ids become items,
 * which are then sorted, and sorted items become entries with or without headings. The order with
 * the most wanted items first is a separate branch from the same start, so a chosen sort does not
 * take that flag into account.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { RegistryItemModel } from '../models';

export const RegistrySortValue = {
  PRICE_LOW_TO_HIGH: 'price_asc',
  PRICE_HIGH_TO_LOW: 'price_desc',
  CATEGORY: 'category',
} as const;
export type RegistrySortValue = (typeof RegistrySortValue)[keyof typeof RegistrySortValue];

interface Sorting {
  registryId: string;
  /** By default, items keep the order of the owner's list. */
  sortValue?: RegistrySortValue;
}

/** An item, or the heading of a category. */
export type GroupedRegistryItem =
  { type: 'item'; item: RegistryItemModel } | { type: 'category'; category: string };

export const asEntry = (item: RegistryItemModel): GroupedRegistryItem => ({ type: 'item', item });

export const selectRegistryItem = ({ registry }: RootState, itemId: string) =>
  own(registry.registryItems, itemId);

/**
 * One shared array, so a registry whose ids are not loaded gives the same reference each time and
 * the selectors built on it need not run again.
 */
const NOTHING: RegistryItemModel[] = [];

/**
 * Keeps the order of the ids and drops those that have no item in the store.
 */
const selectRegistryItems = createSelector(
  ({ registry }: RootState, registryId: string) => own(registry.registryItemIds, registryId),
  ({ registry }: RootState) => registry.registryItems,
  (ids, items) => ids?.map((id) => own(items, id)).filter((item) => item !== undefined) ?? NOTHING,
);

/** The most wanted items come first. */
export const selectFormattedRegistryItems = createSelector(selectRegistryItems, (items) => [
  ...items.filter(({ isMostWanted }) => isMostWanted),
  ...items.filter(({ isMostWanted }) => !isMostWanted),
]);

type Order = (one: RegistryItemModel, other: RegistryItemModel) => number;

const cheapestFirst: Order = (one, other) => one.price.current - other.price.current;

/**
 * The keys are the values of RegistrySortValue, so a sort value finds its order directly.
 */
const ORDERS: Record<RegistrySortValue, Order> = {
  price_asc: cheapestFirst,
  price_desc: (one, other) => cheapestFirst(other, one),
  // Equal categories compare as 0, which lets the price decide within a category.
  category: (one, other) =>
    one.primaryCategory.localeCompare(other.primaryCategory) || cheapestFirst(one, other),
};

/**
 * Sorts a copy, because sort works in place and would reorder the memoized list that other
 * selectors share. Without a sort value that list is returned as it is.
 */
const selectSorted = createSelector(
  selectRegistryItems,
  (_: RootState, __: string, sortValue?: RegistrySortValue) => sortValue,
  (items, sortValue) => (sortValue ? [...items].sort(ORDERS[sortValue]) : items),
);

/**
 * Callers may build a new object for each call, so its values are passed on separately and compare
 * as equal when they have not changed.
 */
export const selectSortedRegistryItems = (state: RootState, { registryId, sortValue }: Sorting) =>
  selectSorted(state, registryId, sortValue);

const WITHOUT_CATEGORY = 'Uncategorized';

/**
 * Compares each item only with the one before, so the items must already be sorted by category.
 * Camping, Shoes, Camping would give the Camping heading twice.
 */
function withCategories(items: RegistryItemModel[]): GroupedRegistryItem[] {
  let last = '';
  return items.flatMap((item): GroupedRegistryItem[] => {
    const category = item.primaryCategory || WITHOUT_CATEGORY;
    const isNew = category !== last;
    last = category;
    return [...(isNew ? [{ type: 'category' as const, category }] : []), asEntry(item)];
  });
}

const selectGrouped = createSelector(
  selectSorted,
  (_: RootState, __: string, sortValue?: RegistrySortValue) => sortValue,
  (items, sortValue) =>
    sortValue === RegistrySortValue.CATEGORY ? withCategories(items) : items.map(asEntry),
);

export const selectGroupedRegistryItems = (state: RootState, { registryId, sortValue }: Sorting) =>
  selectGrouped(state, registryId, sortValue);
