import { appText, INK, image, item } from './document';

const text = (headline: string, body: string, more = {}) => ({
  headline,
  headlineTextAlign: 'center',
  headlineTextColor: INK,
  body,
  bodyTextAlign: 'center',
  bodyTextColor: INK,
  ...more,
});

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
    ...appText(
      'product-barcode-camera-permission',
      text(
        'Scan it',
        'Point your camera at a barcode in the store to see reviews, sizes and stock.',
      ),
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
  'service-assembly': appText(
    'service-assembly',
    text('Expert Assembly', 'We put it together, check every bolt and take the box with us.'),
  ),
  'service-tune-up': appText(
    'service-tune-up',
    text('Yearly Tune-Up', 'Cleaned, adjusted and sharpened once a year in any store.'),
  ),
  'service-care-plan': appText(
    'service-care-plan',
    text('Two-Year Care Plan', 'If it breaks, we mend it. If we cannot, you get a new one.'),
  ),
};
