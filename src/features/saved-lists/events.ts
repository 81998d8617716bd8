import { AppAnalytics } from '@/core/reports/analytics';

const nameOf = (list: string) => list || '(not set)';

export const savedListCreateEvent = (name: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_create', list_name: nameOf(name) });

export const savedListDeleteEvent = (name: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_delete', list_name: nameOf(name) });

/**
 * `type` is the name of the button that was pressed. In this event, `list_name` contains the list's
 * id.
 */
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

export const addItemToSavedListCartEvent = (product_id: string, name: string): void =>
  AppAnalytics.logEvent({
    event: 'add_wishlist_item_from_cart',
    product_id,
    list_name: nameOf(name),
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

/** `origin` is the place in the app where the shopper opened the list. */
export const savedListViewEvent = (name: string, origin: string): void =>
  AppAnalytics.logEvent({ event: 'wishlist_view', list_name: nameOf(name), origin });
