import { list, nullable, number, type RecordOf, record } from '@/core/records/record';

export const ShippingMethod = record({
  id: '',
  /** What the cart is told when the shopper picks the method. */
  key: '',
  name: '',
  /** In dollars; 0 is free, null isn't known. */
  price: nullable(number),
  /** Before promotions. */
  basePrice: nullable(number),
  /** As they are shown. */
  minDeliveryDate: '',
  maxDeliveryDate: '',
});
export type ShippingMethod = RecordOf<typeof ShippingMethod>;

export const ShippingMethodModel = record({
  applicableShippingMethods: list(ShippingMethod),
  defaultShippingMethodId: '',
});
export type ShippingMethodModel = RecordOf<typeof ShippingMethodModel>;
