import {
  list,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  textOrNull,
} from '@/core/records/record';

/** A line of an order, with what the return needs to know about it. */
export const ReturnItem = record({
  /** The SKU that was bought. */
  partNumber: '',
  /** The product id; may be empty. */
  bean: '',
  description: '',
  imageUrl: '',
  quantity: 0,
  definingAttributes: list(record({ name: '', value: '' })),
  // The unit price, and the price of the whole line.
  unitPrice: 0,
  extendedUnitPrice: 0,
  unitTax: 0,
  extendedTax: 0,
  /** Only variants with this price can be sent in exchange. */
  reorderCost: optional(number),
});
export type ReturnItem = RecordOf<typeof ReturnItem>;

const ReturnAuthorisation = record({
  referenceId: '',
  /** Null until the store or warehouse has received the products. */
  receivedAt: textOrNull,
});

export const ReturnPayment = record({
  /** Such as the card's brand. */
  paymentMethod: '',
  maskedAccount: '',
  amount: nullable(number),
  refundAvailable: false,
});
export type ReturnPayment = RecordOf<typeof ReturnPayment>;

/** Which products of an order can be returned, and which already were. */
export const AvailableItemsToReturnModel = record({
  eligibleItems: list(ReturnItem),
  ineligibleItems: list(ReturnItem),
  processingItems: list(ReturnItem),
  processingReturnItems: list(ReturnItem),
  returnItems: list(ReturnItem),
  rmas: list(ReturnAuthorisation),
  payments: list(ReturnPayment),
  refundThreshold: 0,
  billingEmail: '',
});
export type AvailableItemsToReturnModel = RecordOf<typeof AvailableItemsToReturnModel>;

export type RefundMethod = 'GIFT_CARD' | 'CREDIT_CARD';

/** Identical products that are returned for the same reason. */
export interface ReturnLine {
  type: 'RETURN' | 'EXCHANGE';
  sku: string;
  /** The SKU to send in exchange. */
  newSku: string | null;
  reasonCode: string;
  note: string;
  quantity: number;
  isDefective: boolean;
}

const ProductReturnDetailsModel = record({
  partNumber: '',
  bean: '',
  imageUrl: '',
  description: '',
  quantity: 0,
  definingAttributes: list(record({ name: '', value: '' })),
});

/** A short list of the products that can be returned. */
export const ProductReturnsModel = record({ products: list(ProductReturnDetailsModel) });
export type ProductReturnsModel = RecordOf<typeof ProductReturnsModel>;
