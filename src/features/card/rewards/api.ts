import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { CardAccountGiftCardPreferenceModel, type IssuanceType } from './models';

export const CardRewardsApi = {
  /** How the customer's rewards are delivered, whichever card earned them. */
  updateCardAccountGiftCardPreference: (issuanceType: IssuanceType) =>
    modelOf(
      mobileApi.put(API_PATHS.cardAccountRewardsGiftCardPreference, { issuanceType }),
      CardAccountGiftCardPreferenceModel,
      AS_SENT,
    ),
};
