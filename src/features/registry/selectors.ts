/*
 * Reads the registry slice for the rest of the app: the shopper's own registries, whether a list
 * counts as a wishlist, which operations are pending and why one failed. Lookups by registry id go
 * through the account registries, so another person's registry is not found here even when its
 * page is open. Pending checks search the id lists that the slice fills, so they must be given the
 * same kind of id that the slice stores for that operation.
 */
import { createSelector } from '@reduxjs/toolkit';
import { currentDay } from '@/core/dates/today';
import { reasonOf } from '@/core/errors/reason';
import { own } from '@/core/records/own';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { RegistryType } from '@/features/registry/types';
import { isEventAhead } from './eventDay';

// The shopper's own registries
export const selectAccountRegistries = createSelector(
  ({ registry }: RootState) => registry.accountRegistryIds,
  ({ registry }: RootState) => registry.accountRegistries,
  (ids, registries) => ids.map((id) => own(registries, id)).filter((one) => one !== undefined),
);

/**
 * Counts the ids and not the records, so it is false both before the list has loaded and when the
 * shopper has no registries.
 */
export const selectHasRegistries = ({ registry }: RootState): boolean =>
  registry.accountRegistryIds.length > 0;

/**
 * Undefined for a registry that isn't the shopper's own, or while the account list hasn't been
 * loaded.
 */
export const selectRegistry = ({ registry }: RootState, registryId: string) =>
  own(registry.accountRegistries, registryId);

/**
 * Ownership means being in the loaded account list. Until that list arrives, the shopper's own
 * registry also gives false.
 */
export const selectIsRegistryOwner = ({ registry }: RootState, registryId: string): boolean =>
  registry.accountRegistryIds.includes(registryId);

/**
 * `currentDay` is an input only to invalidate the memoised result: when its value changes, the
 * filter runs again although the registries are the same. The filter itself doesn't receive it by
 * name.
 */
export const selectActiveRegistryIds = createSelector(
  selectAccountRegistries,
  currentDay,
  (registries) => registries.filter(({ eventDate }) => isEventAhead(eventDate)).map(({ id }) => id),
);

/** Whether any of them contains the variant. */
export const selectIsSavedInAnyRegistry = (state: RootState, sku: string): boolean =>
  selectAccountRegistries(state).some(({ skus }) => skus.includes(sku));

/**
 * An unknown registry gives false, the same as a registry without the variant.
 */
export const selectIsVariantInSpecificRegistry = (
  state: RootState,
  { registryId, variantId }: { registryId: string; variantId: string },
): boolean => selectRegistry(state, registryId)?.skus.includes(variantId) ?? false;

// Wishlists
export const selectIsWishlist = (_: RootState, type?: string | null): boolean =>
  type === RegistryType.HOLIDAY;

/**
 * Only the shopper's own wishlists are called that. Those of other people are called registries.
 */
export const selectIsWishlistById = (state: RootState, registryId: string): boolean =>
  selectIsWishlist(state, selectRegistry(state, registryId)?.registryType);

/**
 * Use this when the type is at hand, as for another person's registry, and the variant by id for
 * the shopper's own.
 */
export const useIsWishlist = (type?: string | null): boolean =>
  useParametricSelector(selectIsWishlist, type);
export const useIsWishlistById = (registryId: string): boolean =>
  useParametricSelector(selectIsWishlistById, registryId);

// Pending operations
export const selectIsLoadingAccountRegistries = ({ registry }: RootState) =>
  registry.isPendingGetRegistries.length > 0;
/**
 * The slice files creations without an id of their own, so only the length of the list is
 * meaningful.
 */
export const selectIsPendingCreateRegistry = ({ registry }: RootState) =>
  registry.isPendingCreateRegistry.length > 0;

/**
 * Narrower than `selectIsPendingRegistryId`: an edit or a deletion in progress doesn't count.
 */
export const selectIsLoadingRegistry = ({ registry }: RootState, registryId: string): boolean =>
  registry.isPendingGetRegistryById.includes(registryId);

/** Whether the registry is being loaded, edited or deleted. */
export const selectIsPendingRegistryId = ({ registry }: RootState, registryId: string): boolean =>
  registry.isPendingGetRegistryById.includes(registryId) ||
  registry.isPendingEditRegistry.includes(registryId) ||
  registry.isPendingDeleteRegistry.includes(registryId);

export const selectIsDeletingRegistry = ({ registry }: RootState, registryId: string): boolean =>
  registry.isPendingDeleteRegistry.includes(registryId);

/**
 * The slice files the `productId` of the request here, so `sku` has to be that same value.
 */
export const selectIsPendingAddRegistryItem = ({ registry }: RootState, sku: string): boolean =>
  registry.isPendingAddItem.includes(sku);
export const selectIsPendingItemId = ({ registry }: RootState, itemId: string): boolean =>
  registry.isPendingUpdateItem.includes(itemId);
export const selectIsPendingRemovingItem = ({ registry }: RootState, itemId: string): boolean =>
  registry.isPendingDeleteItem.includes(itemId);
/**
 * Matches the `lineItemId` of the request.
 */
export const selectIsPendingMarkAsPurchased = ({ registry }: RootState, itemId: string): boolean =>
  registry.isPendingMarkAsPurchased.includes(itemId);

/** Why the operation failed the last time; empty if it succeeded. */
export const selectRegistryFailure = ({ registry }: RootState, operation: string): string => {
  // `operation` is the type prefix of the operation. The entry is reset to null as soon as the
  // operation starts again, so an old reason vanishes on a retry.
  return reasonOf(registry.error[operation]);
};
