/*
 * Holds what the shop sells beside its ordinary kinds of goods. The lessons and events are plain
 * `Kind` records, with few details of their own, in the form that `makeProduct` accepts. The gift
 * card skips that route and is built as a finished `Product`, because its SKUs and prices follow
 * from the amount instead of the title. The services are neither, just flat records with a SKU and
 * a price.
 */
import { pictureName, VIEWS } from '../pictures/productPicture';
import type { Kind } from './kind';
import type { Product, Variant } from './product';

/**
 * `satisfies` checks these fields but keeps them known as present. With a `Partial<Kind>`
 * annotation they would count as optional, and the kinds that spread this would no longer compile.
 */
const lesson = {
  department: 'Events & Lessons',
  noun: '',
  shapes: ['ticket'],
  features: ['Gear is lent', 'Small groups'],
  specs: ['Length: 60 minutes'],
} satisfies Partial<Kind>;

/**
 * Single values are wrapped in arrays too, since `Traits.attributes` maps a name to a list.
 */
const event = {
  isEvent: [true],
  eventDate: ['Saturday, 10:00 AM to 11:00 AM'],
  eventLocation: ['1200 Harbor View Dr, Ridgeport, WI 54901'],
  eventStore: ['Ridgeport'],
  eventPhone: ['9205550198'],
  eventDetails: ['Meet at the service desk. Bring a jacket and a friend.'],
};

/** Lessons and events, which are sold like products. */
export const events: Kind[] = [
  {
    ...lesson,
    type: 'Lessons',
    prices: [[25, 60]],
    about: 'An hour with someone who loves it.',
    traits: { maxQuantity: 4, buying: 'shiptoonly', attributes: event },
    models: { Quorvel: ['First Kayak Lesson', 'Fly Casting Lesson', 'Beginner Ski Lesson'] },
  },
  {
    ...lesson,
    type: 'Store Events',
    prices: [[0, 0]],
    about: 'Come by, try things, eat a hot dog.',
    traits: { maxQuantity: 4, buying: 'shiptoonly', attributes: event },
    models: { Quorvel: ['Family Fishing Day', 'Bike Repair Evening'] },
  },
];

export type Service = (typeof SERVICES)[number];

/** Services that can be bought together with a product. */
export const SERVICES = [
  {
    sku: '7700001',
    key: 'assembly',
    name: 'Expert Assembly',
    price: 49.99,
    message: 'Ready to use',
  },
  { sku: '7700002', key: 'tune-up', name: 'Yearly Tune-Up', price: 29.99, message: '' },
  { sku: '7700003', key: 'care-plan', name: 'Two-Year Care Plan', price: 19.99, message: '' },
];

export const SERVICE_PICTURE = pictureName({
  shape: 'service',
  color: 'Slate',
  accent: 'Ember',
  view: 'front',
});

/**
 * The position of an amount becomes the last digit of its derived SKU, so a new amount belongs at
 * the end.
 */
const AMOUNTS = ['25', '50', '75', '100', 'Custom'];
/** Gift cards whose SKUs are fixed in the app. */
const CARD_SKUS: Record<string, string> = {
  'Email 25': '46900003011',
  'Email Custom': '46900003250',
};

export const makeGiftCard = (): Product => ({
  id: 'GiftCard',
  title: 'Quorvel Gift Card',
  brand: 'Quorvel',
  department: 'Gift Cards',
  type: 'Gift Cards',
  shape: 'giftCard',
  colors: [],
  choices: [
    { id: 'deliveryMethod', values: ['Email', 'Mail'] },
    { id: 'denomination', values: AMOUNTS },
  ],
  traits: { attributes: { isGiftCard: [true] } },
  about: 'The right size, every time.',
  features: ['Never expires', 'Good in every store and in the app'],
  specs: [],
  facets: {},
  rating: 4.9,
  reviewCount: 64,
  age: 900,
  popularity: 0.5,
  variants: ['Email', 'Mail'].flatMap((deliveryMethod, way) =>
    AMOUNTS.map((denomination, at): Variant => {
      // `Number('Custom')` is NaN, which is falsy, so a custom card is priced at 25.
      const amount = Number(denomination) || 25;
      // A fixed SKU wins. Otherwise the two indexes complete the number: Mail is 1 and 75 is at 2,
      // which gives 46900004112.
      const sku = CARD_SKUS[`${deliveryMethod} ${denomination}`] ?? `469000041${way}${at}`;
      return {
        sku,
        upc: `0${sku}`,
        values: { deliveryMethod, denomination },
        prices: { list: amount, sale: amount, employee: amount },
        pictures: VIEWS.slice(0, 1).map((view) =>
          pictureName({ shape: 'giftCard', color: 'Crimson', accent: 'Sunflower', view }),
        ),
        stock: { online: 10_000 },
      };
    }),
  ),
});
