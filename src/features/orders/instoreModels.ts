/*
 * Describes in-store purchases as the service sends them, both in the paged list and as a single
 * receipt. Each model is a function that turns raw data into a complete record, with the given
 * values standing in for missing fields. The types are derived from the models, so a field is
 * declared once.
 */
import {
  dictionary,
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

/**
 * Shared by the list and the receipt. Prices are null when missing rather than 0, so that an
 * unknown price isn't shown as free.
 */
export const InstoreOrderItem = record({
  name: '',
  sku: '',
  quantity: 0,
  imageUrl: '',
  prices: nested(record({ original: nullable(number), modified: nullable(number) })),
  transactionType: '',
  attributes: dictionary(text),
});
/**
 * Has the same name as the function above, so one import serves as both value and type.
 */
export type InstoreOrderItem = RecordOf<typeof InstoreOrderItem>;

export const InstorePurchaseSummary = record({
  transactionId: '',
  purchaseDate: '',
  storeName: '',
  total: nullable(number),
  items: list(InstoreOrderItem),
});
export type InstorePurchaseSummary = RecordOf<typeof InstorePurchaseSummary>;

export const InstoreOrdersResponseModel = record({
  orders: list(InstorePurchaseSummary),
  numberOfOrders: 0,
  numberOfPages: 0,
  /** Starts at 1. */
  currentPage: 0,
});
export type InstoreOrdersResponseModel = RecordOf<typeof InstoreOrdersResponseModel>;

/**
 * The nested records spare readers from checking each level for null. Only the amounts and the
 * picture's address can be null.
 */
export const InstoreOrderDetailsModel = record({
  transactionId: '',
  purchaseDate: '',
  storeName: '',
  items: list(InstoreOrderItem),
  paymentDetails: nested(
    record({
      paymentMethod: list(
        record({
          cardType: '',
          /** The last digits of the card. The service sends them under either name. */
          last4: '',
          last: '',
          amount: nullable(number),
        }),
      ),
      paymentTotals: nested(
        record({
          subtotal: nullable(number),
          tax: nullable(number),
          total: nullable(number),
        }),
      ),
    }),
  ),
  receiptImageUrl: nullable(text),
});
export type InstoreOrderDetailsModel = RecordOf<typeof InstoreOrderDetailsModel>;
