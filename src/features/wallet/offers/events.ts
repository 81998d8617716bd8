/*
 * Reports to analytics what shoppers do with offers. Reporters whose parameter is named `offer`
 * come from one factory; the others name theirs `barcodeId` or `origin`.
 */
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * Takes the event first and the offer later: `activateOfferEvent('a')` logs `{ event:
 * 'activate_offer_event', offer: 'a' }`.
 */
const offerEvent = (event: string) => (offer: string) => AppAnalytics.logEvent({ event, offer });

export const activateOfferEvent = offerEvent('activate_offer_event');
export const addOfferToCartEvent = offerEvent('add_offer_to_cart_event');
export const removeOfferFromCartEvent = offerEvent('remove_offer_from_cart_event');
export const openOfferDetailsEvent = offerEvent('open_offer_details');

export const showOfferBarcodeEvent = (barcodeId: string): void =>
  AppAnalytics.logEvent({ event: 'show_offer_barcode_event', barcodeId });

/** `origin` is the place in the app where the shopper opened the offers. */
export const viewOffersEvent = (origin: string): void =>
  AppAnalytics.logEvent({ event: 'view_offers', origin });
