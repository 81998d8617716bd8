import { type RecordOf, record } from '@/core/records/record';

export const SavedListModel = record({ id: '', name: '', itemCount: 0 });
export type SavedListModel = RecordOf<typeof SavedListModel>;
