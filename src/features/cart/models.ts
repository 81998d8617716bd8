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
  /** Null for items without stock, such as services. */
  isInStock: nullable(flag),
  isBelowLowInventoryThreshold: false,
  isComingSoon: false,
  /** How many can still be bought; null if the server doesn't send it. */
  availableQuantity: nullable(number),
});
export type ProductAvailabilityModel = RecordOf<typeof ProductAvailabilityModel>;

export const CartItemsModel = record({
  itemId: '',
  productId: '',
  name: '',
  sku: '',
  /** For the whole line, after offers. */
  price: nullable(number),
  unitPrice: nullable(number),
  unitListPrice: nullable(number),
  quantity: 0,
  imageUrl: '',
  /** No longer sold in the app, so the shopper must remove it. */
  isRestricted: false,
  isGiftCard: false,
  /** Shipped by the vendor. */
  isDropship: false,
  containsForeverChemicals: false,
  /** The vendor's processing time in business days. */
  dropShipDays: 0,
  /** The chosen values by label, including the texts on a gift card. */
  variationValues: dictionary(text),
  pickUpFromStoreId: nullable(text),
  /** Null if the server doesn't send it. */
  isSameDayDelivery: nullable(flag),
  availability: nested(ProductAvailabilityModel),
  minDeliveryDate: '',
  maxDeliveryDate: '',
  /** Added by a promotion. */
  isFreeGiftItem: false,
  registryId: '',
  registryType: nullable(text),
  /** The quantity can't be changed after a price match. */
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

/** The shipping costs of one product. */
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

/** Whether the products in a cart come from registries. */
export const CartRegistryStates = {
  NO_REGISTRY_ITEMS: 'noRegistryItems',
  /** All from one registry, so the cart can ship to its owner. */
  FULL_REGISTRY_SINGLE: 'fullRegistrySingle',
  FULL_REGISTRY_MULTIPLE: 'fullRegistryMultiple',
  /** Both registry gifts and personal items. */
  MIXED_CART: 'mixedCart',
  EMPTY: 'empty',
} as const;

/** A discount from an offer or a promotion, which `itemText` names. */
const PriceAdjustmentModel = record({ itemText: '', price: nullable(number) });

/** A line that isn't a product, such as package protection. */
export const CartCustomItemModel = record({
  itemId: '',
  name: '',
  price: nullable(number),
  quantity: nullable(number),
  imageUrl: '',
  isRouteProtection: false,
});
export type CartCustomItemModel = RecordOf<typeof CartCustomItemModel>;

/** A gift card that is used as payment. `id` is needed to remove it. */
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

/** All amounts are in dollars, and null if they aren't known. */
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
  /** The address of the store where the order is picked up. */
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
  /** The amount that is left to pay after gift cards. */
  amountToApplyToPaymentMethod: nullable(number),
  cartOffers: list(text),
  /** The id of the registry if the cart ships to its owner. */
  registryShippedTo: '',
  registryStatus: CartRegistryStates.EMPTY as string,
  registryEmail: '',
  registrantName: '',
  customItems: list(CartCustomItemModel),
  routeProtectionFee: nullable(number),
  isRouteProtectionEligible: false,
  isRouteProtectionEnabled: false,
  /** Set by the app: whether the amounts include all taxes and fees. */
  isWithTaxes: false,
});
export type CartModel = RecordOf<typeof CartModel>;
