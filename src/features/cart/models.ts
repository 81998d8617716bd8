import { dictionary, list, nested, nullable, type RecordOf, record } from '@/core/records/record';

export const CartItemsModel = record({
  itemId: '',
  productId: '',
  name: '',
  imageUrl: '',
  sku: '',
  quantity: 0,
  unitPrice: nullable<number>(),
  /** Of the whole line. */
  price: nullable<number>(),
  pickUpFromStoreId: nullable<string>(),
  isDropship: false,
  variantAttributes: dictionary<string[]>(),
  /** The line whose product this service is for. */
  serviceParentId: nullable<string>(),
});
export type CartItemsModel = RecordOf<typeof CartItemsModel>;

export const CartPaymentMethodModel = record({
  id: '',
  type: '',
  cardData: nullable<{ cardType?: string }>(),
});
export type CartPaymentMethodModel = RecordOf<typeof CartPaymentMethodModel>;

export const CartRequirementsModel = record({ type: '', message: '' });

interface CartPrices {
  totals?: { subtotal?: number };
}

export const CartModel = record({
  cartId: '',
  orderTotal: nullable<number>(),
  /** What gift cards leave to pay. */
  amountToApplyToPaymentMethod: nullable<number>(),
  prices: nullable<CartPrices>(),
  shippingPriceAdjustments: list(record({ itemText: '' })),
  items: list(CartItemsModel),
  paymentMethod: nested(CartPaymentMethodModel),
  cartRequirements: list(CartRequirementsModel),
});
export type CartModel = RecordOf<typeof CartModel>;
