import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { CardAccountGiftCardPreferenceModel, type IssuanceType } from './models';

export const CardRewardsApi = {
  /** How the customer's rewards are delivered, whichever card earned them. */
  updateCardAccountGiftCardPreference: (issuanceType: IssuanceType) =>
    requestAction(
      HttpRequestUtility.put(
        apiUrl(API_PATHS.cardAccountRewardsGiftCardPreference),
        { issuanceType },
        JSON_BODY,
      ),
      responseToModels(CardAccountGiftCardPreferenceModel, false),
      handleErrorResponse,
    ),
};
