/*
 * Describes the bank's data about a card's rewards and their delivery. Each record lists its
 * fields with sample values, and `RecordOf` derives the types from them.
 */
import { list, type RecordOf, record } from '@/core/records/record';

const award = record({ description: '', pointsPerAward: 0 });
const regularOffer = record({ pointsEarnedPerDollar: 0, perDollarAmount: 0 });
const merchantOffer = record({ type: '', pointsEarnedPerDollar: 0, perDollarAmount: 0 });
const bonusOffer = record({ pointsEarnedPerDollar: 0, amount: 0, event: '', perDollarAmount: 0 });

/** The rewards of a card. Balances are in points, other amounts in dollars. */
export const CardAccountRewardsModel = record({
  currentRewardsBalance: 0,
  pendingRewardsBalance: 0,
  rewardsAccumulatedLastCycle: 0,
  yearToDateSpend: 0,
  award: list(award),
  regularOffers: list(regularOffer),
  merchantOffers: list(merchantOffer),
  bonusOffers: list(bonusOffer),
  terms: '',
});
export type CardAccountRewardsModel = RecordOf<typeof CardAccountRewardsModel>;

export type IssuanceType = 'ELECTRONIC' | 'PHYSICAL';

/**
 * If `currentIssuanceType` is empty, `updateCardAccountGiftCardPreference` goes by the type it
 * requested. It changes the account only for the status 'SUCCESS', and reports `reasonDescription`
 * for 'FAILURE'.
 */
export const CardAccountGiftCardPreferenceModel = record({
  currentIssuanceType: '',
  reasonCode: '',
  reasonDescription: '',
  status: 'SUCCESS',
});
export type CardAccountGiftCardPreferenceModel = RecordOf<
  typeof CardAccountGiftCardPreferenceModel
>;
