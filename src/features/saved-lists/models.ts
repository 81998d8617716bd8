import {
  dictionary,
  list,
  nested,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

const SavedListItemPreviewModel = record({ id: '', imageUrl: '', name: '' });
export type SavedListItemPreviewModel = RecordOf<typeof SavedListItemPreviewModel>;

export const SavedListModel = record({
  id: '',
  name: '',
  itemsPreview: list(SavedListItemPreviewModel),
  itemCount: 0,
});
export type SavedListModel = RecordOf<typeof SavedListModel>;

/** In dollars. */
const SavedListPriceModel = record({
  /** The list price. Some products have none. */
  original: nullable(number),
  /** The current price. */
  modified: nullable(number),
  /** "Store" or "Cart" if the price is only shown there. */
  restriction: '',
});
export type SavedListPriceModel = RecordOf<typeof SavedListPriceModel>;

/** Set while only some shoppers can buy a new product. */
const ProductDropDetailsModel = record({ startDate: '', endDate: '', appText: '' });

export const SavedListProductListModel = record({
  itemId: '',
  /** The id that was saved. */
  sku: '',
  name: '',
  imageUrl: '',
  isRestricted: false,
  isEvent: false,
  variationValues: dictionary(text),
  price: optional(SavedListPriceModel),
  productDropDetails: optional(ProductDropDetailsModel),
  availability: nested(record({ isInStock: false, isComingSoon: false })),
  buyingOptions: nested(record({ normal: false, inStorePickup: false, shipToOnly: false })),
});
export type SavedListProductListModel = RecordOf<typeof SavedListProductListModel>;

export const SavedListItemsModel = record({
  id: '',
  name: '',
  items: list(SavedListProductListModel),
});
