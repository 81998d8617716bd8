import { AppAnalytics } from '@/core/reports/analytics';

const nameOf = (list: string) => list || '(not set)';

export const savedListCreateEvent = (name: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_create', list_name: nameOf(name) });

export const savedListDeleteEvent = (name: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_delete', list_name: nameOf(name) });

/** `type` names the control; the list goes by its id here. */
export const addItemToSavedListPDPEvent = (
  product_id: string,
  type: string,
  savedListId: string,
): void =>
  AppAnalytics.logEvent({
    event: 'add_wishlist_item_pdp',
    product_id,
    type,
    list_name: nameOf(savedListId),
  });

export const addItemFromSavedListToCartEvent = (
  product_id: string,
  added_from: string,
  name: string,
): void =>
  AppAnalytics.logEvent({
    event: 'add_wishlist_item_to_cart',
    product_id,
    added_from,
    list_name: nameOf(name),
  });

export const savedListGuestRedirectEvent = (): void =>
  AppAnalytics.logEvent({ event: 'guest_redirect_saved_list' });

export const savedListShareEvent = (name: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_share', list_name: nameOf(name) });

/** `origin` names where the shopper came from. */
export const savedListViewEvent = (name: string, origin: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_view', list_name: nameOf(name), origin });
