/*
 * Reads the rewards of a card and sets how rewards are delivered, pairing each request with the
 * model for its response. The rewards belong to one card and need its ID, while the delivery
 * setting takes none.
 */
import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { fromAnyObject } from '@/core/records/record';
import {
  CardAccountGiftCardPreferenceModel,
  CardAccountRewardsModel,
  type IssuanceType,
} from './models';

export const CardRewardsApi = {
  getCardAccountRewards: (cardId: string) =>
    modelOf(mobileApi.get(API_PATHS.cardAccountRewards(cardId)), CardAccountRewardsModel, AS_SENT),

  /** Sets how rewards are delivered, for all of the customer's cards. */
  updateCardAccountGiftCardPreference: (issuanceType: IssuanceType) =>
    modelOf(
      mobileApi.put(API_PATHS.cardAccountRewardsGiftCardPreference, { issuanceType }),
      fromAnyObject(CardAccountGiftCardPreferenceModel),
      AS_SENT,
    ),
};
