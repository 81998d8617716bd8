/*
 * Turns catalogue products into the shapes that the mobile API sends, for the product page and for
 * parts that other answers share. `productDetails` assembles the whole answer: values of the
 * product at the top, then one record for each variant, with extra attributes on the first.
 * Nothing here is stored; dates are counted from the `now` that is passed in, and prices for the
 * shopper come from `priceOf`. Products are expected to have at least one variant, as the lowest
 * and highest prices would otherwise be infinite.
 */
import { formatToShortDate } from '@/core/dates/format';
import { daysAfter } from '../days';
import { SERVICE_PICTURE, SERVICES } from './extras';
import type { Choice } from './kind';
import { inStock, type Product, type Variant } from './product';
import { availabilityOf } from './stock';
import { storeKey } from './stores';

/** The path of a picture in the mobile API. */
export const picturePath = (name: string) => `/i/quorvel/${name}`;

/** The path of a picture on the image server. */
const serverPath = (name: string) => `/is/image/Quorvel/${name}`;

/**
 * A product with all its variants, as the mobile API sends it. `priceOf` returns what the shopper pays
 * for a variant.
 */
export function productDetails(
  product: Product,
  others: Product[],
  now: Date,
  priceOf = ({ prices }: Variant) => prices.sale,
) {
  const { id, title, brand, traits, variants } = product;
  // Products that are coming soon get no look, so each variant's list of matching products is
  // empty too.
  const look = traits.comingSoon === undefined ? lookFor(product, others) : [];
  // These follow `priceOf`, so `minPrice` and `maxPrice` are what this shopper pays. `pricing`
  // below ignores it and lists the default and the employee prices side by side.
  const sales = variants.map(priceOf);
  const lists = variants.map(({ prices }) => prices.list);
  // In `newAttributes` the order of the spreads matters, as later ones win: `newColor` replaces
  // the product's own badge on variants in a new color, and the product's special attributes can
  // replace both. With `hasNumbers`, "10" is sent as the number 10, while "M" and "0" stay text,
  // since `Number` gives NaN or 0 for them.
  return {
    // The app asks for products by their key.
    id: `record-${id}`,
    key: id,
    name: title,
    title,
    brand,
    description:
      traits.description ?? `<p>${product.about}</p><p>${title} comes from ${brand}.</p>`,
    primarySku: id,
    definingAttributes: [],
    attributes: productAttributes(product),
    variationAttributes: variationAttributes(product),
    variants: variants.map((variant, at) => ({
      ...variantDetails(variant, traits, now),
      price: priceOf(variant),
      isMasterVariant: at === 0,
      completeTheLook: look.map(({ productKey }) => productKey),
      completeTheLookGroups: look.length ? [{ items: look }] : [],
      newAttributes: {
        ...Object.fromEntries(
          Object.entries(variant.values).map(([key, value]) => [
            key,
            [traits.hasNumbers && Number(value) ? Number(value) : value],
          ]),
        ),
        ...stockAttributes({ ...traits, comingSoon: variant.comingSoon }, now),
        ...(traits.newColors?.some((color) => color === variant.values.color) && {
          productBadge: ['newColor'],
        }),
        ...traits.attributes,
        ...(at === 0 && masterAttributes(product)),
      },
    })),
    pricing: pricing(product),
    minPrice: Math.min(...sales),
    maxPrice: Math.max(...sales),
    minOriginalPrice: Math.min(...lists),
    maxOriginalPrice: Math.max(...lists),
    averageRating: product.reviewCount ? product.rating : 0,
    reviewCount: product.reviewCount,
    inStock: variants.some(inStock),
    storeAvailability: storesWith(product),
    swatchImages: [],
    productBadges: traits.badge ? [traits.badge] : [],
    giftCardDesigns: traits.attributes?.isGiftCard
      ? ['EGC_GenericCard', 'EGC_Birthday', 'EGC_Outdoors', 'EGC_Holiday']
      : [],
    complementaryProducts: others
      .filter((other) => other.department === product.department && other.type !== product.type)
      .slice(0, 4)
      .map((other) => ({
        key: other.id,
        name: other.title,
        price: other.variants.map(priceOf)[0],
        images: [{ url: picturePath(other.variants[0]?.pictures[0] ?? ''), label: other.title }],
      })),
    serviceAddOnProducts: traits.services
      ? SERVICES.map(({ message, ...service }) => ({
          ...service,
          id: service.sku,
          serviceAddOnMessage: message,
          images: [{ url: picturePath(SERVICE_PICTURE), label: service.name }],
        }))
      : [],
    teamCategory: product.facets.team ? { category: 'fan-shop', team: product.facets.team } : null,
  };
}

/** The price ranges of a product, for each group of customers. */
export function pricing({ variants }: Product) {
  // Reads one amount from each variant and returns the lowest and the highest. They may come from
  // different variants.
  const range = (read: (variant: Variant) => number) => {
    const amounts = variants.map(read);
    return [Math.min(...amounts), Math.max(...amounts)] as const;
  };
  const group = (paid: 'sale' | 'employee') => {
    const [minRetail, maxRetail] = range(({ prices }) => prices.list);
    const [minSale, maxSale] = range(({ prices }) => prices[paid]);
    // Only the lowest amounts decide about `onSale`. With list prices from 60 to 80 and sale
    // prices from 45 to 80 it is true, as 45 is less than 60.
    return { minRetail, maxRetail, minSale, maxSale, onSale: minSale < minRetail };
  };
  const [minRetail, maxRetail] = range(({ prices }) => prices.list);
  return { minRetail, maxRetail, groups: { default: group('sale'), employee: group('employee') } };
}

/**
 * A store counts if at least one variant has stock there. The set keeps a store from appearing
 * twice when it has several variants, and `online` is dropped as it isn't a store.
 */
export const storesWith = ({ variants }: Product) =>
  [
    ...new Set(variants.flatMap(({ stock }) => Object.keys(stock).filter((id) => stock[id]))),
  ].filter((id) => id !== 'online');

/** Attributes that are also in search results. */
export function productAttributes({ traits, title }: Product) {
  // Each value is wrapped in a list, even a single one. `isNew` is text, not a boolean, and
  // `catalogue.test.ts` expects `'false'`. The optional attributes are absent, not empty, when the
  // trait is missing or 0.
  return {
    isNew: [String(traits.isNew ?? false)],
    isEvent: [Boolean(traits.attributes?.isEvent)],
    isAmmo: [Boolean(traits.attributes?.isAmmo)],
    isProductBundle: [title.endsWith('Combo')],
    comingSoon: [traits.comingSoon !== undefined],
    oOSEmailSignup: [Boolean(traits.soldOut)],
    ...(traits.priceShown && { specialPricing: [traits.priceShown] }),
    ...(traits.maxQuantity && { maxOrderQuantity: [traits.maxQuantity] }),
    ...(traits.badge && { productBadge: [traits.badge] }),
    ...(traits.promotion && { discountMessage: [traits.promotion] }),
    ...(traits.attributes?.appRestricted && { appRestricted: [true] }),
  };
}

/**
 * Names that the rule in `choiceName` would get differently: `apparelSize` would become
 * `ApparelSize`. A choice with its own `name` skips this table.
 */
const NAMES: Record<string, string> = {
  apparelSize: 'apparelSize',
  footwearSize: 'footwearSize',
  Golf_Ball_Quantity: 'Quantity',
  Golf_Ball_Play_Attribute: 'Play',
};

/** The mobile API's name for a choice, such as "Color". */
export const choiceName = ({ id, name }: Choice): string =>
  name ?? NAMES[id] ?? id.charAt(0).toUpperCase() + id.slice(1);

/**
 * A value is orderable if at least one variant with it is in stock, whatever the other choices
 * are. Size M stays orderable when only the green M is left, so a given combination can still be
 * sold out.
 */
const variationAttributes = ({ choices, variants }: Product) =>
  choices.map((choice) => ({
    id: choice.id,
    name: choiceName(choice),
    values: choice.values.map((value) => ({
      name: value,
      value,
      orderable: variants.some(
        (variant) => variant.values[choice.id] === value && inStock(variant),
      ),
    })),
  }));

export function variantDetails(variant: Variant, traits: Product['traits'], now: Date) {
  const inDays = (days: number) => formatToShortDate(daysAfter(now, days));
  // Variants that are delivered by mail have their pictures on the image server, under another
  // path than the rest.
  const isMailed = variant.values.deliveryMethod === 'Mail';
  // The delivery estimate depends on online stock alone, so a variant that only stores have gets
  // null. Its 3 to 6 days equal those of `STANDARD` in `waysToShip.ts`, but are written separately
  // here, so change both together.
  return {
    sku: variant.sku,
    key: variant.sku,
    images: [
      ...variant.pictures.map(isMailed ? serverPath : picturePath),
      ...(traits.video ? [`/videos/${traits.video}.mp4`] : []),
    ],
    listPrice: variant.prices.list,
    availability: availabilityOf(variant),
    storeAvailability: Object.entries(variant.stock)
      .filter(([id]) => id !== 'online')
      .map(([id, availableQuantity]) => ({ store: storeKey(id), availableQuantity })),
    deliveryEstimate: variant.stock.online ? { min: inDays(3), max: inDays(6) } : null,
    containsForeverChemicals: traits.foreverChemicals?.some((one) => one === variant.values.color),
    pdpCalloutMessage: traits.scarce ? 'Popular this week' : '',
  };
}

/**
 * `productDetails` passes the product's traits with the variant's own `comingSoon` on top, so
 * variants of one product can have different release dates.
 */
function stockAttributes(traits: Product['traits'], now: Date) {
  const { comingSoon, preOrder, soldOut, priceShown, badge, cardHoldersFirst, ticketSale } = traits;
  const timeIn = (days: number) => daysAfter(now, days).toISOString();
  // The first ten characters of an ISO time are its date, in UTC.
  const dayIn = (days: number) => timeIn(days).slice(0, 10);
  // `comingSoon` and `preOrder` are compared with undefined, so 0 days gives today's date. For
  // `ticketSale` and `cardHoldersFirst`, 0 means that the attributes are left out. The period for
  // card holders starts a day before `now`, so it is already running whenever it is sent.
  return {
    comingSoon: [comingSoon !== undefined],
    oosEmailSignup: [Boolean(soldOut)],
    ...(comingSoon !== undefined && { releaseDate: [dayIn(comingSoon)] }),
    ...(preOrder !== undefined && { inStockDate: [dayIn(preOrder)] }),
    ...(ticketSale && { eventTicketAvailabilityDate: [`${dayIn(ticketSale)}T15:00:00Z`] }),
    ...(cardHoldersFirst && {
      productDropStart: [timeIn(-1)],
      productDropEnd: [timeIn(cardHoldersFirst)],
      productDropAppText: ['Quorvel card holders shop this one first. Everyone else: soon!'],
    }),
    ...(priceShown && { specialPricing: [priceShown] }),
    ...(badge && { productBadge: [badge] }),
  };
}

/** Attributes for sales reports. */
export const salesAttributes = ({ id, brand, department, type }: Product) => ({
  bean: [id],
  brand: [brand],
  primaryCategory: [department],
  shop: [department],
  class: [type],
  subclass: [type],
  adRating: ['A'],
});

/** Attributes of the whole product, which only its first variant has. */
function masterAttributes(product: Product) {
  // Some of these repeat what `productAttributes` puts on the product itself, so a change to the
  // sign-up or the promotion belongs in both.
  const { features, specs, traits } = product;
  return {
    ...salesAttributes(product),
    features,
    specifications: specs,
    buyingOptions: [traits.buying ?? 'normal'],
    oOSEmailSignup: [Boolean(traits.soldOut)],
    ...(traits.promotion && { discountMessage: [traits.promotion] }),
  };
}

/** The products that complete a look with this piece of clothing. */
function lookFor(product: Product, others: Product[]) {
  // Accessories complete the looks of other clothing but have none of their own.
  if (product.department !== 'Clothing' || product.type === 'Accessories') return [];
  // The order here is the order in the look. Each type gives its first product, or nothing if
  // there is none, and the product's own type is left out, so a jacket gets up to three items.
  const types = ['Jackets', 'Pants', 'Accessories', 'Hiking Boots'];
  return types
    .filter((type) => type !== product.type)
    .flatMap((type) => others.filter((other) => other.type === type).slice(0, 1))
    .map((other, at) => {
      const { groups } = pricing(other);
      // Prefers the last variant in stock, and falls back to the first so that a sold-out product
      // still has a SKU and pictures.
      const variant = other.variants.findLast(inStock) ?? other.variants[0];
      // `lostFromLook` is a place in the finished look, counted from 0. With 1, the second item
      // gets a key that isn't its product's id, while its SKU and name stay real.
      const isGone = product.traits.lostFromLook === at;
      // For a product on sale the range runs from the lowest sale price to the highest list price:
      // sale prices from 45 to 70 and list prices from 60 to 80 give 45 to 80. Otherwise both ends
      // are sale prices.
      return {
        productKey: isGone ? `${other.id}000` : other.id,
        sku: variant?.sku,
        name: other.title,
        images: variant?.pictures.map(picturePath) ?? [],
        priceRange: {
          min: groups.default.minSale,
          max: groups.default.onSale ? groups.default.maxRetail : groups.default.maxSale,
          onSameSaleOnly: groups.default.onSale,
        },
        averageRating: other.rating,
        reviewCount: other.reviewCount,
      };
    });
}
