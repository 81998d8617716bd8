import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { daysUntilEvent } from '../eventDay';
import type { RegistryDetailsModel } from '../models';
import { selectIsRegistryOwner, selectIsWishlist } from '../selectors';
import { formatDaysUntilEventText, formatRegistryLocation } from '../texts';

/** A registry that has been opened, the shopper's own or somebody else's. */
export const selectRegistryById = ({ registry }: RootState, registryId: string) =>
  own(registry.registries, registryId);

function hostNameOf({ registrant, coRegistrant }: RegistryDetailsModel): string {
  if (!registrant?.firstName) return '';
  if (coRegistrant?.firstName) return `${registrant.firstName} & ${coRegistrant.firstName}`;
  return [registrant.firstName, registrant.lastName].filter(Boolean).join(' ');
}

function countdownTo(eventDate: string) {
  const days = daysUntilEvent(eventDate);
  return days === null ? null : { days: Math.max(0, days), text: formatDaysUntilEventText(days) };
}

/** A registry as its page tells of it; blank while it is not there. */
export const selectValidRegistryDetails = createSelector(
  selectRegistryById,
  // An app that stays open over night counts the days on.
  () => new Date().toDateString(),
  (registry) => ({
    registry,
    name: registry?.name ?? '',
    eventDate: registry?.eventDate || null,
    location: formatRegistryLocation(registry?.destination?.city, registry?.destination?.state),
    daysUntilEvent: countdownTo(registry?.eventDate ?? ''),
    totalItems: registry?.summary.totalRequestedQuantity ?? 0,
    purchasedItems: registry?.summary.totalPurchasedQuantity ?? 0,
    promotion: registry?.summary.promotion ?? null,
    registryMessage: registry?.registryMessage ?? '',
    hostName: registry ? hostNameOf(registry) : '',
  }),
);

/** Whether there is a gift card to follow beside the list. */
export function selectShouldShowTabView(state: RootState, registryId: string): boolean {
  const registry = selectRegistryById(state, registryId);
  return (
    Boolean(registry?.registryCode && registry.summary.promotion) &&
    selectIsRegistryOwner(state, registryId)
  );
}

/** Whether the owner of a wishlist wants to be surprised by what has been bought. */
export function selectHidesPurchases(state: RootState, registryId: string): boolean {
  const registry = selectRegistryById(state, registryId);
  return Boolean(
    selectIsRegistryOwner(state, registryId) &&
      selectIsWishlist(state, registry?.registryType) &&
      registry?.hidePurchaseDetails,
  );
}
