import {
  dictionary,
  flag,
  list,
  nested,
  nullable,
  number,
  openRecord,
  optional,
  type RecordOf,
  record,
  text,
  textOrNull,
} from '@/core/records/record';

export const CustomerStatus = { ON_THE_WAY: 1, ARRIVED: 2 } as const;
export const PickupType = { IN_STORE: 1, CURBSIDE: 2 } as const;

// One order

export const OrderAddress = openRecord({
  firstName: '',
  lastName: '',
  fullName: '',
  address1: '',
  address2: '',
  city: '',
  phone: '',
  zip: '',
  stateCode: '',
  countryCode: '',
});
export type OrderAddress = RecordOf<typeof OrderAddress>;

export const OrderPaymentMethod = openRecord({
  /** Such as "CREDIT_CARD" or "GIFT_CERTIFICATE". */
  type: '',
  amount: nullable(number),
  cardData: nullable(
    openRecord({
      cardType: '',
      expirationMonth: 0,
      expirationYear: 0,
      holder: '',
      maskedNumber: '',
      cardTypeImageUrl: '',
    }),
  ),
});
export type OrderPaymentMethod = RecordOf<typeof OrderPaymentMethod>;

export const OrderProduct = openRecord({
  id: '',
  sku: '',
  name: '',
  price: nullable(number),
  unitListPrice: nullable(number),
  unitPrice: nullable(number),
  quantity: 0,
  imageUrl: '',
  /** The attributes of the variant that was bought, by label. */
  variationValues: dictionary(text),
  priceAdjustments: list(openRecord({ itemText: '', price: nullable(number) })),
  isGiftCard: false,
});
export type OrderProduct = RecordOf<typeof OrderProduct>;

export const OrderShipment = openRecord({
  products: list(OrderProduct),
  /** The recipient's address, or the store's for a pickup. */
  destinationAddress: nullable(OrderAddress),
  isPickup: false,
  giftMessage: '',
  /** One of `OrderStatus`, or null if the shipment has no status yet. */
  status: nullable(text),
  trackingNumber: '',
  trackingLink: '',
  curbsideAvailable: false,
  isOutOfStock: false,
  pickupStoreId: '',
});
export type OrderShipment = RecordOf<typeof OrderShipment>;

/** Protection against loss or damage during shipping. */
export const OrderRouteInformationModel = record({
  imageUrl: '',
  message: '',
  isRouteProtected: false,
  shippingProtectionCost: '',
  claimURL: '',
});
export type OrderRouteInformationModel = RecordOf<typeof OrderRouteInformationModel>;

const PriceAdjustment = openRecord({ couponCode: '', price: nullable(number) });

/** How the shopper will pick up the order, and whether they are on their way. */
export const PickupInformation = openRecord({
  vehicle: optional(openRecord({ color: optional(text), type: optional(text) })),
  /** One of `CustomerStatus`. */
  customerStatus: nullable(number),
  /** One of `PickupType`. */
  type: nullable(number),
  /** The parking spot. */
  location: '',
});
export type PickupInformation = RecordOf<typeof PickupInformation>;

export const OrderDetailsModel = record({
  number: '',
  dateOrdered: '',
  billingAddress: nullable(OrderAddress),
  giftMessage: '',
  orderShipments: list(OrderShipment),
  paymentMethods: list(OrderPaymentMethod),
  paymentTotal: nullable(
    openRecord({
      subTotal: nullable(number),
      shippingTotal: nullable(number),
      taxTotal: nullable(number),
      orderTotal: nullable(number),
    }),
  ),
  pickupInformation: nested(PickupInformation),
  orderPriceAdjustments: list(PriceAdjustment),
  shippingPriceAdjustments: list(PriceAdjustment),
  customerInformation: nested(openRecord({ email: '' })),
  attributes: nested(openRecord({ registryShippedTo: optional(text) })),
  registrantName: '',
  routeInformation: nested(OrderRouteInformationModel),
});
export type OrderDetailsModel = RecordOf<typeof OrderDetailsModel>;

// The list of orders

export const ShipmentSummary = openRecord({
  isPickup: false,
  isSameDayDelivery: false,
  /** The store or the recipient, by name. */
  destination: '',
  productNames: list(text),
  /** One of `OrderStatus`, or null if the shipment has no status yet. */
  status: textOrNull,
  products: list(openRecord({ imageUrl: '' })),
  canBeReturned: optional(flag),
});
export type ShipmentSummary = RecordOf<typeof ShipmentSummary>;

export const OrderSummary = openRecord({
  number: '',
  dateOrdered: '',
  orderTotal: nullable(number),
  /** "failed" (in any letter case) if the order wasn't placed. */
  status: '',
  email: '',
  billingZip: '',
  canBeReturned: false,
  pickupInformation: nested(PickupInformation),
  shipmentSummaries: list(ShipmentSummary),
});
export type OrderSummary = RecordOf<typeof OrderSummary>;

export const OrdersResponseModel = record({
  orders: list(OrderSummary),
  /** Starts at 1. */
  page: 0,
  pageCount: 0,
  total: 0,
});
export type OrdersResponseModel = RecordOf<typeof OrdersResponseModel>;
