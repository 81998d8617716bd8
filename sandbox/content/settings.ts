import { image, item } from './document';
import { text } from './texts';

const chart = (title: string, data: string) => ({
  title,
  sizeChartContent: [{ type: 'markdown', data }],
});

/** Settings and texts that the app asks for by key. */
export const settings: Record<string, object> = {
  'plp-filter-slot': item('slot', 'plp-filter-slot', {
    slotContent: [{ toggleText: 'Lake Season Deals', toggleIcon: image('icon-kayak-Teal') }],
  }),
  'global-site-pref': item('site-pref', 'global-site-pref', {
    bopis: { bopisOn: true, readyForPickupMessagingOn: true, pickupReadyTime: 2 },
    sameDay: { sameDayDeliveryOn: true, sameDayDeliveryRange: 25 },
    shippingMessaging: { freeShippingThresholdUs: 7500 },
  }),
  'visa-info-standard': item('visa-info', 'visa-info-standard', {
    premierCardholderPoints: 5,
    visaCardholderPoints: 3,
    offerValue: 30,
    offerText: 'Get',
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
  'size-chart-footwear': chart(
    'Footwear Sizes',
    '| US | EU | Foot |\n|---|---|---|\n| 7 | 40 | 9 5/8" |\n| 8 | 41 | 10" |\n| 9 | 42 | 10 1/4" |\n| 10 | 43 | 10 5/8" |\n| 11 | 44 | 11" |',
  ),
  'size-chart-apparel': chart(
    'Clothing Sizes',
    '| Size | Chest | Waist |\n|---|---|---|\n| S | 36" | 30" |\n| M | 40" | 33" |\n| L | 44" | 36" |\n| XL | 48" | 40" |',
  ),
};
