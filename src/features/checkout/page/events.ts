/*
 * Sends the checkout's events to analytics, one per function; none returns anything to wait for.
 */
import { AppAnalytics } from '@/core/reports/analytics';

interface FulfillmentMethods {
  isShip: boolean;
  isPickUp: boolean;
  isSameDay: boolean;
  isEmail: boolean;
}

/** The shopper tried to order an incomplete cart. */
export const invalidCartFieldsOnSubmitEvent = (
  causes: string[],
  { isShip, isPickUp, isSameDay, isEmail }: FulfillmentMethods,
): void =>
  AppAnalytics.logEvent({
    event: 'invalid_cart_fields_on_submit',
    fields: causes.join(','),
    is_ship: isShip,
    is_pick_up: isPickUp,
    is_same_day: isSameDay,
    is_email: isEmail,
  });

/**
 * Takes the `name` of the fix whose shortcut was used, such as 'ShippingAddressRequired', not the
 * text of the toast.
 */
export const errorToastFixEvent = (error: string): void =>
  AppAnalytics.logEvent({ event: 'error_toast_fix', error });

export const openPreviewSheetEvent = (): void => AppAnalytics.logEvent({ event: 'preview_order' });
