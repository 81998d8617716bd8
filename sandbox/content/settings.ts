import { FREE_SHIPPING_FROM } from '../cart/shipping';
import { image, item } from './document';
import { text } from './texts';

/** Settings and texts that the app loads by key. */
export const settings: Record<string, object> = {
  'plp-filter-slot': item('slot', 'plp-filter-slot', {
    slotContent: [{ toggleText: 'Lake Season Deals', toggleIcon: image('icon-kayak-Teal') }],
  }),
  'global-site-pref': item('site-pref', 'global-site-pref', {
    bopis: { bopisOn: true, readyForPickupMessagingOn: true, pickupReadyTime: 2 },
    sameDay: { sameDayDeliveryOn: true, sameDayDeliveryRange: 25 },
    shippingMessaging: { freeShippingThresholdUs: FREE_SHIPPING_FROM * 100 },
  }),
  'visa-info-standard': item('visa-info', 'visa-info-standard', {
    premierCardholderPoints: 5,
    visaCardholderPoints: 3,
    offerValue: 30,
    offerText: 'Get ',
    offerTextSpan: '$30 off today',
    offerTextTerms: 'when you are approved for the Quorvel card.',
    visaImage: image('card-standard'),
  }),
  'product-barcode-camera-permission': {
    ...text(
      'product-barcode-camera-permission',
      'Scan it',
      'Point your camera at a barcode in the store to see reviews, sizes and stock.',
    ),
    image: image('icon-backpack-Forest'),
  },
};
