import { dictionary, list, nested, nullable, type RecordOf, record } from '@/core/records/record';

export const CartItemsModel = record({
  itemId: '',
  productId: '',
  name: '',
  imageUrl: '',
  sku: '',
  quantity: 0,
  unitPrice: nullable<number>(),
  pickUpFromStoreId: nullable<string>(),
  variantAttributes: dictionary<string[]>(),
});
export type CartItemsModel = RecordOf<typeof CartItemsModel>;

export const CartPaymentMethodModel = record({
  id: '',
  type: '',
  cardData: nullable<{ cardType?: string }>(),
});
export type CartPaymentMethodModel = RecordOf<typeof CartPaymentMethodModel>;

export const CartRequirementsModel = record({ type: '', message: '' });

export const CartModel = record({
  cartId: '',
  orderTotal: nullable<number>(),
  items: list(CartItemsModel),
  paymentMethod: nested(CartPaymentMethodModel),
  cartRequirements: list(CartRequirementsModel),
});
export type CartModel = RecordOf<typeof CartModel>;
