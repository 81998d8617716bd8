import { createSelector } from '@reduxjs/toolkit';
import { selectAccountInfo } from '@/api/account/selectors';
import { currentDay } from '@/core/dates/today';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { daysUntilEvent } from '../eventDay';
import type { RegistryDetailsModel } from '../models';
import { selectIsRegistryOwner, selectIsWishlist } from '../selectors';
import { formatDaysUntilEventText, formatRegistryLocation } from '../texts';

/** A registry that was opened. It can belong to the shopper or to somebody else. */
export const selectRegistryById = ({ registry }: RootState, registryId: string) =>
  own(registry.registries, registryId);

/**
 * Whether a registry may belong to the shopper, judging by its details alone. For when the list of
 * the shopper's own registries is missing.
 */
export function selectMayBeOwnRegistry(state: RootState, registryId: string): boolean {
  const { shippingAddress, registrant } = selectRegistryById(state, registryId) ?? {};
  // The service tells other people neither the address nor, usually, the email address.
  if (shippingAddress) return true;
  if (!registrant?.email) return false;
  const ownEmail = selectAccountInfo(state)?.email;
  return !ownEmail || ownEmail.toLowerCase() === registrant.email.toLowerCase();
}

function hostNameOf({ registrant, coRegistrant }: RegistryDetailsModel): string {
  if (!registrant?.firstName) return '';
  if (coRegistrant?.firstName) return `${registrant.firstName} & ${coRegistrant.firstName}`;
  return [registrant.firstName, registrant.lastName].filter(Boolean).join(' ');
}

function countdownTo(eventDate: string) {
  const days = daysUntilEvent(eventDate);
  return days === null ? null : { days: Math.max(0, days), text: formatDaysUntilEventText(days) };
}

/** The data for a registry's page. Fields are empty until it has loaded. */
export const selectValidRegistryDetails = createSelector(
  selectRegistryById,
  currentDay,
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

/** Whether the registry earns a gift card, which has a tab of its own. */
export function selectShouldShowTabView(state: RootState, registryId: string): boolean {
  const registry = selectRegistryById(state, registryId);
  return (
    Boolean(registry?.registryCode && registry.summary.promotion) &&
    selectIsRegistryOwner(state, registryId)
  );
}

/** Whether to hide purchases from the owner of a wishlist who wants to be surprised. */
export function selectHidesPurchases(state: RootState, registryId: string): boolean {
  const registry = selectRegistryById(state, registryId);
  return Boolean(
    selectIsRegistryOwner(state, registryId) &&
      selectIsWishlist(state, registry?.registryType) &&
      registry?.hidePurchaseDetails,
  );
}
