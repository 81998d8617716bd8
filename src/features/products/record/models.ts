import {
  anything,
  dictionary,
  flag,
  list,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { PriceGroup } from './prices';

type AttributeValue = string | number | boolean;

/** Each attribute is a list of values, even if it can only have one. */
export type AttributeLists = Record<string, AttributeValue[] | undefined>;

const isValue = (value: unknown): value is AttributeValue =>
  value !== null && value !== undefined && typeof value !== 'object';

/** A few attributes are sent as a single value instead of a list. */
function valuesIn(sent: unknown): AttributeValue[] | undefined {
  if (!Array.isArray(sent)) return isValue(sent) ? [sent] : undefined;
  return sent.every(isValue) ? sent : sent.filter(isValue);
}

export const attributeLists = dictionary({ read: valuesIn });

export const VariationAttributesValueModel = record({ name: '', orderable: false, value: '' });
export type VariationAttributesValueModel = RecordOf<typeof VariationAttributesValueModel>;

/** An attribute for which the shopper chooses a value. */
export const VariationAttributesModel = record({
  id: '',
  name: '',
  values: list(VariationAttributesValueModel),
});
export type VariationAttributesModel = RecordOf<typeof VariationAttributesModel>;

const StoreQuantity = record({
  /** The store's key. */
  store: '',
  availableQuantity: 0,
});
export type StoreQuantity = RecordOf<typeof StoreQuantity>;

export const ProductVariant = record({
  sku: '',
  /** Whether this variant represents the whole product. */
  isMasterVariant: false,
  newAttributes: attributeLists,
  availability: nullable(
    record({
      /** Undefined if the variant's stock is hidden. It can be ordered then. */
      isInStock: optional(flag),
      isComingSoon: false,
      isBelowLowInventoryThreshold: false,
    }),
  ),
  price: nullable(number),
  listPrice: nullable(number),
  images: list(text),
  storeAvailability: list(StoreQuantity),
  /** Formatted for display. */
  deliveryEstimate: nullable(record({ min: '', max: '' })),
  containsForeverChemicals: false,
  completeTheLook: list(text),
  /** Parsed by `selectLook`. */
  completeTheLookGroups: anything,
  pdpCalloutMessage: '',
});
export type ProductVariant = RecordOf<typeof ProductVariant>;

const ProductPicture = record({ url: '', label: '' });

export const ComplementaryProduct = record({
  key: '',
  name: '',
  price: nullable(number),
  images: list(ProductPicture),
});
export type ComplementaryProduct = RecordOf<typeof ComplementaryProduct>;

export const ServiceAddOnProduct = record({
  id: '',
  sku: '',
  key: '',
  name: '',
  price: nullable(number),
  serviceAddOnMessage: '',
  images: list(ProductPicture),
});
export type ServiceAddOnProduct = RecordOf<typeof ServiceAddOnProduct>;

/** A product as returned by the mobile API. */
export const ProductModel = record({
  id: '',
  /** Requests for a product use its key, not its `id`. */
  key: '',
  name: '',
  attributes: attributeLists,
  description: '',
  definingAttributes: list(anything),
  variants: list(ProductVariant),
  pricing: nullable(
    record({
      groups: dictionary(PriceGroup),
      maxRetail: optional(number),
      minRetail: optional(number),
    }),
  ),
  averageRating: nullable(number),
  reviewCount: nullable(number),
  brand: '',
  inStock: false,
  maxOriginalPrice: nullable(number),
  maxPrice: nullable(number),
  minOriginalPrice: nullable(number),
  minPrice: nullable(number),
  storeAvailability: list(text),
  swatchImages: list(anything),
  primarySku: '',
  title: '',
  productBadges: list(anything),
  variationAttributes: list(VariationAttributesModel),
  giftCardDesigns: list(text),
  complementaryProducts: list(ComplementaryProduct),
  serviceAddOnProducts: list(ServiceAddOnProduct),
  teamCategory: nullable(record({ category: '', team: '' })),
});
export type ProductModel = RecordOf<typeof ProductModel>;
