import {
  list,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  textOrNull,
} from '@/core/records/record';

/** A line of an order that may come back. */
export const ReturnItem = record({
  /** The SKU of what was bought. */
  partNumber: '',
  /** The product's id; may be empty. */
  bean: '',
  description: '',
  imageUrl: '',
  quantity: 0,
  definingAttributes: list(record({ name: '', value: '' })),
  // Of one piece, and of the whole line.
  unitPrice: 0,
  extendedUnitPrice: 0,
  unitTax: 0,
  extendedTax: 0,
  /** What another variant may cost to be given for it. */
  reorderCost: optional(number),
});
export type ReturnItem = RecordOf<typeof ReturnItem>;

const ReturnAuthorisation = record({
  referenceId: '',
  /** Null until the goods have come back. */
  receivedAt: textOrNull,
});

export const ReturnPayment = record({
  /** In words, such as a card's brand. */
  paymentMethod: '',
  maskedAccount: '',
  amount: nullable(number),
  refundAvailable: false,
});
export type ReturnPayment = RecordOf<typeof ReturnPayment>;

/** What of an order may come back, and what has. */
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

/** Pieces of one kind that come back for one reason. */
export interface ReturnLine {
  type: 'RETURN' | 'EXCHANGE';
  sku: string;
  /** What is sent for it. */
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

/** What of an order may come back, in short. */
export const ProductReturnsModel = record({ products: list(ProductReturnDetailsModel) });
export type ProductReturnsModel = RecordOf<typeof ProductReturnsModel>;
