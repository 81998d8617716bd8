/*
 * Calls the event reporters with a sample value and checks the exact event name and the parameter
 * that carries the value to analytics.
 */
import { expect, test } from 'vitest';
import * as events from './events';

test.each([
  [events.activateOfferEvent, 'activate_offer_event', 'offer'],
  [events.addOfferToCartEvent, 'add_offer_to_cart_event', 'offer'],
  [events.removeOfferFromCartEvent, 'remove_offer_from_cart_event', 'offer'],
  [events.openOfferDetailsEvent, 'open_offer_details', 'offer'],
  [events.showOfferBarcodeEvent, 'show_offer_barcode_event', 'barcodeId'],
  [events.viewOffersEvent, 'view_offers', 'origin'],
])('%o reports "%s" with its %s', (report, event, parameter) => {
  report('value');
  // Reports collect in a global list, so its last entry belongs to the call just made.
  const { details } = globalThis.__reports?.at(-1) ?? {};
  expect(details).toEqual([event, expect.objectContaining({ [parameter]: 'value' })]);
});
