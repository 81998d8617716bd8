import { type RecordOf, record } from '@/core/records/record';

export type IssuanceType = 'ELECTRONIC' | 'PHYSICAL';

export const CardAccountGiftCardPreferenceModel = record({
  currentIssuanceType: '',
  reasonCode: '',
  reasonDescription: '',
  status: 'SUCCESS',
});
export type CardAccountGiftCardPreferenceModel = RecordOf<
  typeof CardAccountGiftCardPreferenceModel
>;
