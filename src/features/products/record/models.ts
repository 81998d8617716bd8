import { list, nullable, type RecordOf, record } from '@/core/records/record';
import type { PriceGroup } from './prices';

/** Every attribute is a list of values, also when it can only have one. */
export type AttributeLists = Record<string, unknown[] | undefined>;

/** A few attributes come as a value that is in no list. */
export const attributeLists = {
  read: (sent: unknown): AttributeLists =>
    Object.fromEntries(
      Object.entries(Object(sent))
        .filter(([, values]) => values !== null)
        .map(([name, values]) => [name, Array.isArray(values) ? values : [values]]),
    ),
};

export const VariationAttributesValueModel = record({ name: '', orderable: false, value: '' });
export type VariationAttributesValueModel = RecordOf<typeof VariationAttributesValueModel>;

/** An attribute that the shopper chooses a value of. */
export const VariationAttributesModel = record({
  id: '',
  name: '',
  values: list(VariationAttributesValueModel),
});
export type VariationAttributesModel = RecordOf<typeof VariationAttributesModel>;

export interface StoreQuantity {
  /** The store's key. */
  store: string;
  availableQuantity: number;
}

export interface ProductVariant {
  sku: string;
  /** Stands for the product as a whole. */
  isMasterVariant?: boolean;
  newAttributes?: AttributeLists | null;
  availability?: {
    isInStock?: boolean;
    isComingSoon?: boolean;
    isBelowLowInventoryThreshold?: boolean;
  } | null;
  price?: number | null;
  listPrice?: number | null;
  images?: string[] | null;
  storeAvailability?: StoreQuantity[] | null;
  deliveryEstimate?: { min?: string; max?: string } | null;
  containsForeverChemicals?: boolean;
  completeTheLook?: string[] | null;
  /** As sent; `selectLook` reads it. */
  completeTheLookGroups?: unknown;
  pdpCalloutMessage?: string | null;
}

const ReadOfVariant = record({
  sku: '',
  newAttributes: attributeLists,
  images: list(String),
  storeAvailability: list(record({ store: '', availableQuantity: 0 })),
});

/** Kept as sent, but for what is read of every variant. */
export const ProductVariant = (sent: unknown): ProductVariant => ({
  ...Object(sent),
  ...ReadOfVariant(sent),
});

interface ProductPricing {
  groups?: Record<string, PriceGroup | undefined>;
  maxRetail?: number;
  minRetail?: number;
}

const ProductPicture = record({ url: '', label: '' });

export const ComplementaryProduct = record({
  /** The id of the product that it opens. */
  key: '',
  name: '',
  price: nullable<number>(),
  images: list(ProductPicture),
});
export type ComplementaryProduct = RecordOf<typeof ComplementaryProduct>;

export const ServiceAddOnProduct = record({
  id: '',
  sku: '',
  key: '',
  name: '',
  price: nullable<number>(),
  serviceAddOnMessage: '',
  images: list(ProductPicture),
});
export type ServiceAddOnProduct = RecordOf<typeof ServiceAddOnProduct>;

interface TeamCategory {
  category?: string;
  team?: string;
}

/** A product of the mobile API; what it holds in lists and maps is kept as sent. */
export const ProductModel = record({
  id: '',
  key: '',
  name: '',
  attributes: attributeLists,
  description: '',
  definingAttributes: list<unknown>(),
  variants: list(ProductVariant),
  pricing: nullable<ProductPricing>(),
  averageRating: nullable<number>(),
  reviewCount: nullable<number>(),
  brand: '',
  inStock: false,
  maxOriginalPrice: nullable<number>(),
  maxPrice: nullable<number>(),
  minOriginalPrice: nullable<number>(),
  minPrice: nullable<number>(),
  storeAvailability: list<string>(),
  swatchImages: list<unknown>(),
  primarySku: '',
  title: '',
  productBadges: list<unknown>(),
  variationAttributes: list(VariationAttributesModel),
  giftCardDesigns: list<string>(),
  complementaryProducts: list(ComplementaryProduct),
  serviceAddOnProducts: list(ServiceAddOnProduct),
  teamCategory: nullable<TeamCategory>(),
});
export type ProductModel = RecordOf<typeof ProductModel>;
