import { type RecordOf, record } from '@/core/records/record';

export const AccountOffersModel = record({
  id: '',
  key: '',
  status: 'Available',
  maxUsages: 1,
  usages: 0,
  barcodeId: '',
});
export type AccountOffersModel = RecordOf<typeof AccountOffersModel>;
