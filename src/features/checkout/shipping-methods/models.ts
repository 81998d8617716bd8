import { list, nullable, number, type RecordOf, record } from '@/core/records/record';

export const ShippingMethod = record({
  id: '',
  /** Sent to the server when the shopper chooses the method. */
  key: '',
  name: '',
  /** In dollars; 0 if it is free, null if it is unknown. */
  price: nullable(number),
  /** Before promotions. */
  basePrice: nullable(number),
  /** Formatted for display. */
  minDeliveryDate: '',
  maxDeliveryDate: '',
});
export type ShippingMethod = RecordOf<typeof ShippingMethod>;

export const ShippingMethodModel = record({
  applicableShippingMethods: list(ShippingMethod),
  defaultShippingMethodId: '',
});
export type ShippingMethodModel = RecordOf<typeof ShippingMethodModel>;
