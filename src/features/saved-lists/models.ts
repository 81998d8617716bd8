import { list, optional, type RecordOf, record } from '@/core/records/record';

export const SavedListModel = record({ id: '', name: '', itemCount: 0 });
export type SavedListModel = RecordOf<typeof SavedListModel>;

const ProductDropDetailsModel = record({ startDate: '', endDate: '', appText: '' });

const SavedListProductListModel = record({
  itemId: '',
  sku: '',
  name: '',
  imageUrl: '',
  productDropDetails: optional(ProductDropDetailsModel),
});
export type SavedListProductListModel = RecordOf<typeof SavedListProductListModel>;

export const SavedListItemsModel = record({ items: list(SavedListProductListModel) });
