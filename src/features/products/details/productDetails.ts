/*
 * Flattens a product record into the single object that the detail selectors read. Most values
 * come from the attributes of the master variant, through small readers that take the first text,
 * a flag or the whole list, while some come from the product itself. The context adds what the
 * record can't tell: the requested id, the customer's pricing group, a remote setting and facts
 * about the chosen variant. The function keeps no state, so equal input gives equal details.
 */
import { flag, number } from '@/core/records/record';
import { firstText, firstValue, masterVariant } from '../record/attributes';
import type { ProductModel } from '../record/models';
import { preparePriceInfo, specialPricing } from '../record/prices';
import { type VariantImage, variantImages } from './images';
import { productNotices } from './notices';

interface Context {
  /** The id under which the product was requested. */
  productId: string;
  pricingGroup: string;
  /**
   * When true, large items count as restricted too.
   */
  largeItemShippingDisabled: boolean;
  isGiftCard: boolean;
  /** The shipping level of the chosen variant, which can differ from the product's. */
  chosenShippingLevel?: string;
}

/**
 * If two images share an id, the later one replaces the earlier.
 */
const keyedById = (images: VariantImage[]): Record<string, VariantImage> =>
  Object.fromEntries(images.map((image) => [image.id, image]));

/** The product in the form that all screens use; null without a master variant. */
export function makeProductDetails(product: ProductModel, context: Context) {
  const master = masterVariant(product);
  // Nearly all fields depend on the master variant, so there are no partial details. Callers have
  // to handle null.
  if (!master) return null;
  const { isGiftCard, chosenShippingLevel } = context;
  const attributes = master.newAttributes ?? {};
  const first = (name: string) => firstText(attributes, name);
  const is = (name: string) => flag.read(firstValue(attributes, name));
  // Reads the product's own attributes, whereas the reader above uses those of the master variant.
  // The same name can be present in one and absent in the other.
  const isProduct = (name: string) => flag.read(firstValue(product.attributes, name));
  // Stays undefined for an absent attribute, which differs from an empty list.
  const all = (name: string) => attributes[name]?.map(String);
  // True if the attribute contains at least one of the values.
  const has = (name: string, ...values: string[]) =>
    values.some((value) => attributes[name]?.includes(value));

  // The value "normal" stands for both ways of delivery, so it also makes the product shippable
  // below.
  const canBePickedUp = has('buyingOptions', 'instorepickup', 'normal');
  // Any text in either attribute is enough, since only its presence is tested.
  const isLargeItem = Boolean(first('shipLtl') || first('shipDropship'));

  // Here isVariant compares the requested id with the primary SKU, so the same record gives
  // different details for different ids. The notices use the shipping level of the chosen variant,
  // but the shippingLevel field keeps that of the master variant. The fields of specialPricing are
  // spread in the middle, so they would replace a field of the same name above them and yield to
  // one below.
  return {
    assortedSkus: first('assortedSkus'),
    averageRating: product.averageRating ?? 0,
    brand: product.brand,
    canBePickedUp,
    canBeShipped: has('buyingOptions', 'shiptoonly', 'normal'),
    comingSoon: is('comingSoon'),
    complementaryProducts: product.complementaryProducts,
    serviceAddOnProducts: product.serviceAddOnProducts,
    description: product.description,
    dropShipOnly: Boolean(first('shipDropship')) && !canBePickedUp,
    eventDate: all('eventDate'),
    eventDetails: all('eventDetails'),
    eventLocation: all('eventLocation'),
    eventPhone: first('eventPhone'),
    eventStore: all('eventStore'),
    eventTicketAvailabilityDate: all('eventTicketAvailabilityDate'),
    features: all('features'),
    freeShipping: is('freeShipping'),
    giftCardDesigns: product.giftCardDesigns,
    id: product.primarySku,
    isGiftCard,
    isEvent: Boolean(first('isEvent')),
    isAmmo: isProduct('isAmmo'),
    isRestricted:
      Boolean(first('appRestricted')) || (context.largeItemShippingDisabled && isLargeItem),
    inStockDate: first('inStockDate'),
    isOutOfStock: product.inStock !== true,
    isSet: isProduct('isProductBundle'),
    isVariant: context.productId !== product.primarySku,
    lowInventoryThreshold: number.read(firstValue(attributes, 'lowInventoryThreshold')),
    maximumOrderQuantity: number.read(firstValue(product.attributes, 'maxOrderQuantity')),
    name: product.title,
    notices: productNotices(attributes, chosenShippingLevel),
    primarySKU: product.primarySku,
    priceInfo: preparePriceInfo(product, context.pricingGroup),
    prop65Warning: first('prop65Warning'),
    productBadge: firstText(attributes, 'productBadge')?.replaceAll('-', ' ') ?? null,
    productDropAppCustomerGroup: all('productDropAppCustomerGroup'),
    productDropAppText: first('productDropAppText'),
    productDropEnd: first('productDropEnd'),
    productDropStart: first('productDropStart'),
    productDropContentAssetID: first('productDropContentAssetID'),
    productPromotions: firstText(attributes, 'discountMessage') ?? '',
    reviewCount: product.reviewCount ?? 0,
    ...specialPricing(attributes),
    shippingLevel: first('shippingLevel'),
    sizeChartId: first('alternateSizeChart'),
    specifications: all('specifications'),
    showOutOfStockEmailSignup: is('oOSEmailSignup') ?? false,
    variants: product.variants,
    variantImages: keyedById(variantImages(product)),
    videoId: first('expertContentMedia'),
    videoTitle: first('expertContentTitle'),
    videoDescription: first('expertContentDesc'),
    teamCategory: product.teamCategory,
  };
}

/**
 * Derived from the returned object, so a field added or removed there changes this type as well.
 * Null is excluded, and selectors add it back where details can be absent.
 */
export type ProductDetails = NonNullable<ReturnType<typeof makeProductDetails>>;
