import { CardDataModel } from '@/api/payment-methods/models';
import {
  dictionary,
  flag,
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

/** Stock of a line's variant. */
export const ProductAvailabilityModel = record({
  /** Null for what has no stock, such as a service. */
  isInStock: nullable(flag),
  isBelowLowInventoryThreshold: false,
  isComingSoon: false,
  /** How many can still be bought; null when the service doesn't say. */
  availableQuantity: nullable(number),
});
export type ProductAvailabilityModel = RecordOf<typeof ProductAvailabilityModel>;

export const CartItemsModel = record({
  itemId: '',
  productId: '',
  name: '',
  sku: '',
  /** Of the whole line, after offers. */
  price: nullable(number),
  unitPrice: nullable(number),
  unitListPrice: nullable(number),
  quantity: 0,
  imageUrl: '',
  /** No longer to be had in the app: the shopper must take it out. */
  isRestricted: false,
  isGiftCard: false,
  /** The vendor ships it. */
  isDropship: false,
  containsForeverChemicals: false,
  /** What the vendor needs to get it ready. */
  dropShipDays: 0,
  /** What the shopper has chosen, by label. Also holds what is written on a gift card. */
  variationValues: dictionary(text),
  pickUpFromStoreId: nullable(text),
  /** Null when the service doesn't say. */
  isSameDayDelivery: nullable(flag),
  availability: nested(ProductAvailabilityModel),
  minDeliveryDate: '',
  maxDeliveryDate: '',
  /** Added by a promotion. */
  isFreeGiftItem: false,
  registryId: '',
  registryType: nullable(text),
  /** After a price match. */
  hasQuantityLock: false,
  variantAttributes: dictionary(list(text)),
  /** The line whose product this service is for. */
  serviceParentId: nullable(text),
  serviceChildId: nullable(text),
});
export type CartItemsModel = RecordOf<typeof CartItemsModel>;

export const CartAddressModel = record({
  addressId: '',
  address1: '',
  address2: '',
  city: '',
  firstName: '',
  lastName: '',
  phone: '',
  stateCode: '',
  zip: '',
});
export type CartAddressModel = RecordOf<typeof CartAddressModel>;

export const CartCustomerInformationModel = record({
  email: nullable(text),
  id: nullable(text),
  number: nullable(text),
});
export type CartCustomerInformationModel = RecordOf<typeof CartCustomerInformationModel>;

export const CartPaymentMethodModel = record({
  id: '',
  /** "CREDIT_CARD", "PAYPAL", "GOOGLEPAY" and the like. */
  type: '',
  amount: nullable(number),
  cardData: nullable(CardDataModel),
  isVisaCheckoutCard: false,
  customerPaymentId: nullable(text),
});
export type CartPaymentMethodModel = RecordOf<typeof CartPaymentMethodModel>;

export const CartRequirementsModel = record({ type: '', message: '' });
export type CartRequirementsModel = RecordOf<typeof CartRequirementsModel>;

export const CartRestrictionsModel = record({ type: '', value: nullable(text) });
export type CartRestrictionsModel = RecordOf<typeof CartRestrictionsModel>;

/** What shipping costs for one product. */
export const PriceLineItemModel = record({
  quantity: 0,
  productId: '',
  productName: '',
  shippingUnitPrice: nullable(number),
  shippingTotalPrice: nullable(number),
  shippingCostType: '',
});
export type PriceLineItemModel = RecordOf<typeof PriceLineItemModel>;

export const CartSelectedShippingMethodModel = record({
  id: '',
  key: '',
  minDeliveryDate: nullable(text),
  maxDeliveryDate: nullable(text),
  name: '',
  price: nullable(number),
  /** Before promotions. */
  basePrice: nullable(number),
  description: '',
  priceLineItems: list(PriceLineItemModel),
});
export type CartSelectedShippingMethodModel = RecordOf<typeof CartSelectedShippingMethodModel>;

/** Where the lines of a cart come from. */
export const CartRegistryStates = {
  NO_REGISTRY_ITEMS: 'noRegistryItems',
  /** All from one registry: the cart may go straight to its owner. */
  FULL_REGISTRY_SINGLE: 'fullRegistrySingle',
  FULL_REGISTRY_MULTIPLE: 'fullRegistryMultiple',
  /** Gifts beside personal items. */
  MIXED_CART: 'mixedCart',
  EMPTY: 'empty',
} as const;

/** What an offer or a promotion takes off; `itemText` names it. */
const PriceAdjustmentModel = record({ itemText: '', price: nullable(number) });

/** A line that is no product, such as package protection. */
export const CartCustomItemModel = record({
  itemId: '',
  name: '',
  price: nullable(number),
  quantity: nullable(number),
  imageUrl: '',
  isRouteProtection: false,
});
export type CartCustomItemModel = RecordOf<typeof CartCustomItemModel>;

/** A gift card that pays; `id` takes it off again. */
const AppliedGiftCardModel = record({ id: '', number: '', amount: nullable(number) });

const PricesModel = record({
  totals: nested(
    record({
      subtotal: nullable(number),
      tax: nested(record({ adjusted: nullable(number) })),
    }),
  ),
  additionalFees: list(record({ name: '', description: '', amount: nullable(number) })),
});

/** All amounts are in dollars; null while there is none. */
export const CartModel = record({
  cartId: '',
  orderSubTotal: nullable(number),
  taxTotal: nullable(number),
  shippingTotal: nullable(number),
  orderTotal: nullable(number),
  prices: nested(PricesModel),
  customerInformation: nested(CartCustomerInformationModel),
  giftMessage: nullable(record({ recipientEmail: '', message: '' })),
  shippingAddress: nullable(CartAddressModel),
  /** The store where the pick-up lines wait. */
  bopisShippingAddress: nullable(CartAddressModel),
  billingAddress: nullable(CartAddressModel),
  items: list(CartItemsModel),
  paymentMethod: nullable(CartPaymentMethodModel),
  shippingMethod: nullable(CartSelectedShippingMethodModel),
  giftCards: list(AppliedGiftCardModel),
  appliedCoupons: list(record({ code: '', status: '' })),
  orderPriceAdjustments: list(PriceAdjustmentModel),
  shippingPriceAdjustments: list(PriceAdjustmentModel),
  cartRequirements: list(CartRequirementsModel),
  cartRestrictions: list(CartRestrictionsModel),
  appliedGiftCardTotal: nullable(number),
  /** What gift cards leave to pay. */
  amountToApplyToPaymentMethod: nullable(number),
  cartOffers: list(text),
  /** The registry to whose owner the cart ships. */
  registryShippedTo: '',
  registryStatus: CartRegistryStates.EMPTY as string,
  registryEmail: '',
  registrantName: '',
  customItems: list(CartCustomItemModel),
  routeProtectionFee: nullable(number),
  isRouteProtectionEligible: false,
  isRouteProtectionEnabled: false,
  /** The app's own note: all taxes and fees are in, as the order will cost. */
  isWithTaxes: false,
});
export type CartModel = RecordOf<typeof CartModel>;
