/*
 * Reports what shoppers do with registries to analytics, one function for each event. The
 * functions only pass their arguments on to `AppAnalytics.logEvent` under a fixed event name and
 * return nothing. Parameters are written in snake case because they double as the keys that are
 * logged: renaming one changes the reported data.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const addItemToRegistryEvent = (product_id: string, registry_id: string): void =>
  AppAnalytics.logEvent({ event: 'add_item_to_registry', product_id, registry_id });

export const addItemToRegistryErrorEvent = (product_id: string, error_message: string): void =>
  AppAnalytics.logEvent({ event: 'add_item_to_registry_error', product_id, error_message });

/**
 * Reports the type of the registry, not its id; the error event below does the same.
 */
export const createRegistryEvent = (registry_type: string): void =>
  AppAnalytics.logEvent({ event: 'create_registry', registry_type });

export const createRegistryErrorEvent = (registry_type: string, error_message: string): void =>
  AppAnalytics.logEvent({ event: 'create_registry_error', registry_type, error_message });

/**
 * The fields are joined into one string: `['name', 'privacy']` is logged as "name,privacy", and an
 * empty list as an empty string.
 */
export const editRegistryEvent = (editedFields: string[], registry_id: string): void =>
  AppAnalytics.logEvent({
    event: 'edit_registry',
    edited_fields: editedFields.join(','),
    registry_id,
  });

/**
 * Carries only the message, so a failed edit can't be matched to its registry by this event. The
 * same goes for a failed deletion.
 */
export const editRegistryErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'edit_registry_error', error_message });

export const deleteRegistryEvent = (registry_id: string): void =>
  AppAnalytics.logEvent({ event: 'delete_registry', registry_id });

export const deleteRegistryErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'delete_registry_error', error_message });

// In these four events, `product_id` contains the id of the registry item.
export const removeItemFromRegistryEvent = (product_id: string, registry_id: string): void =>
  AppAnalytics.logEvent({ event: 'remove_registry_item', product_id, registry_id });

export const removeItemFromRegistryErrorEvent = (product_id: string, error_message: string): void =>
  AppAnalytics.logEvent({ event: 'remove_registry_item_error', product_id, error_message });

export const markPurchasedRegistryItemEvent = (product_id: string, registry_id: string): void =>
  AppAnalytics.logEvent({ event: 'mark_purchased_registry_item', product_id, registry_id });

/**
 * Has the item's id but, unlike the event for success, not the registry's.
 */
export const markPurchasedRegistryItemErrorEvent = (
  product_id: string,
  error_message: string,
): void =>
  AppAnalytics.logEvent({
    event: 'mark_purchased_registry_item_error',
    product_id,
    error_message,
  });

export const searchRegistryEvent = (): void => AppAnalytics.logEvent({ event: 'search_registry' });

export const searchRegistryErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'search_registry_error', error_message });

export const openedRegistryDetailsEvent = (registry_id: string): void =>
  AppAnalytics.logEvent({ event: 'open_registry_details', registry_id });

export const openedRegistrySearchEvent = (): void =>
  AppAnalytics.logEvent({ event: 'open_registry_search' });

/**
 * `useRegistryShare` calls this before it opens the share dialog, so it counts attempts, including
 * those that fail afterwards. A registry without a link isn't counted.
 */
export const shareRegistryEvent = (registry_id: string, registry_type: string): void =>
  AppAnalytics.logEvent({ event: 'share_registry', registry_id, registry_type });
