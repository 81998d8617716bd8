import { type RecordOf, record } from '@/core/records/record';

export const GiftCardModel = record({
  id: '',
  isPrimary: false,
  balance: 0,
  number: '',
  imageUrl: '',
  isDigitalRewardsCard: false,
});
export type GiftCardModel = RecordOf<typeof GiftCardModel>;
