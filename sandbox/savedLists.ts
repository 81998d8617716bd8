/*
 * Keeps each customer's saved lists and builds the records that clients see. A list stores only
 * product codes; names, prices and availability are looked up in the catalogue whenever a record
 * is built. `listRecord` relies on `itemRecord` for its preview, so both fail in the same way when
 * a product is gone.
 */
import { type Account, accounts } from './accounts';
import { catalogue } from './catalogue/catalogue';
import { choiceName, picturePath, variantDetails } from './catalogue/details';
import { daysAfter } from './days';
import { mediaAddress } from './http/media';
import { refuse } from './http/routes';
import { perWorld, type World } from './world';

export interface SavedList {
  id: string;
  name: string;
  description: string;
  /** The codes of the saved products, oldest first. */
  skus: string[];
}

/** The lists that card holders start with. The first has a product for every case in the app. */
const FIRST_LISTS = {
  'Summer trip': [
    'Quorvel First Kayak Lesson',
    'Farholm Clay Day 12 Gauge Target Loads',
    'Quillfoot Gable Sneakers',
    'Stridemoor Tempo GT Running Shoes',
    'Marrowby Back Nine Club Set',
    'Tarnfell Ridgeline Tent',
    'Drifthollow Heron 10 Kayak',
    'Tarnfell Cairn 65 Backpack',
    'Quillfoot Court Royal Sneakers',
  ],
  'Gifts for Dad': ['Oakhollow Fireside Chair'],
};

/** Each customer's lists, by customer id. */
export const savedLists = perWorld((world) => {
  // The titles above are resolved to product ids here, and these are stored as the codes that
  // `itemRecord` looks up later.
  const { named } = catalogue(world);
  // A function, so that each customer gets new arrays. The routes change lists in place, and a
  // shared array would show one customer's changes to the others.
  const firstLists = () =>
    Object.entries(FIRST_LISTS).map(([name, titles], at) => ({
      id: `l${at + 1}`,
      name,
      description: '',
      skus: titles.map((title) => named(title).id),
    }));
  // Customers without the card start with an empty array, not with a missing entry.
  const listsOf = ({ record }: Account): SavedList[] => (record.hasQuorvelVisa ? firstLists() : []);
  return new Map(
    [...accounts(world).values()].map((account) => [account.record.customerId, listsOf(account)]),
  );
});

const PRICE_SHOWN = { priceInStore: 'Store', priceInCart: 'Cart' };

/** A saved product with its current data. Its id is the code that was saved. */
export function itemRecord(world: World, sku: string) {
  const { product, variant } =
    catalogue(world).find(sku) ?? refuse(404, 'This product is no longer available.');
  const { traits } = product;
  // A product without a `buying` trait can be bought normally. `cardHoldersFirst` is a number of
  // days: with 3, the drop runs from one day before now to three days after it, so it is under way
  // at each read. Zero or no value means no drop.
  const { buying = 'normal', priceShown, cardHoldersFirst, attributes } = traits;
  // A list price of 50 and a sale price of 40 give `original` 50 and `modified` 40. If both are
  // 50, `original` is null.
  const { list, sale } = variant.prices;
  return {
    itemId: sku,
    sku,
    name: product.title,
    imageUrl: mediaAddress(picturePath(variant.pictures[0] ?? '')),
    isRestricted: Boolean(attributes?.appRestricted),
    isEvent: Boolean(attributes?.isEvent),
    variationValues: Object.fromEntries(
      product.choices.map((choice) => [choiceName(choice), variant.values[choice.id]]),
    ),
    price: {
      // Products that aren't reduced have no list price.
      original: sale < list ? list : null,
      modified: sale,
      restriction: priceShown ? PRICE_SHOWN[priceShown] : null,
    },
    productDropDetails: cardHoldersFirst
      ? {
          startDate: daysAfter(world.now(), -1).toISOString(),
          endDate: daysAfter(world.now(), cardHoldersFirst).toISOString(),
          appText: 'Card holders shop this one first.',
        }
      : null,
    availability: variantDetails(variant, traits, world.now()).availability,
    buyingOptions: {
      normal: buying === 'normal',
      inStorePickup: buying === 'instorepickup',
      shipToOnly: buying === 'shiptoonly',
    },
  };
}

const PREVIEWED = 5;

/**
 * Takes the codes out of the list, so the response has a count and a preview in their place. The
 * count includes repeated codes.
 */
export function listRecord(world: World, { skus, ...list }: SavedList) {
  // Codes are stored oldest first, so the last five are the newest, and reversing puts the latest
  // on top: a to g gives g, f, e, d, c.
  const previewed = skus.slice(-PREVIEWED).reverse();
  return {
    ...list,
    itemCount: skus.length,
    itemsPreview: previewed.map((sku) => {
      // A previewed product that is no longer available refuses the whole list record.
      const { name, imageUrl } = itemRecord(world, sku);
      return { id: sku, name, imageUrl };
    }),
  };
}
