import { list, type RecordOf, record } from '@/core/records/record';

export const SavedListModel = record({ id: '', name: '', itemCount: 0 });
export type SavedListModel = RecordOf<typeof SavedListModel>;

const SavedListProductListModel = record({ itemId: '', sku: '', name: '', imageUrl: '' });
export type SavedListProductListModel = RecordOf<typeof SavedListProductListModel>;

export const SavedListItemsModel = record({ items: list(SavedListProductListModel) });
