import { outcomeOf } from '@/api/http/lostAnswer';
import { AS_SENT, answerOf, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { AccountOffersModel } from './models';
import { OfferStatus } from './status';

let changes = 0;

/**
 * Changes an offer's status. If the response is lost, reads the list of offers to check whether the
 * status has changed.
 */
async function change(
  path: string,
  offerKey: string,
  status: string,
): Promise<ServiceResult<AccountOffersModel>> {
  const result = await outcomeOf(
    modelOf(mobileApi.put(path, {}), AccountOffersModel, AS_SENT),
    AccountOffersApi.getAccountOffers,
    (offers) => offers.find((offer) => offer.key === offerKey && offer.status === status),
  );
  changes += 1;
  return result;
}

export const AccountOffersApi = {
  /**
   * If an offer was changed during the request, the list may be outdated and is requested again.
   */
  async getAccountOffers(): Promise<ServiceResult<AccountOffersModel[]>> {
    const before = changes;
    const list = mobileApi.get(API_PATHS.accountOffers);
    const result = await modelsOf(list, AccountOffersModel, AS_SENT);
    return changes === before ? result : AccountOffersApi.getAccountOffers();
  },

  activateAccountOffer: (offerKey: string) =>
    change(API_PATHS.activateAccountOffer(offerKey), offerKey, OfferStatus.ACTIVE),

  deactivateAccountOffer: (offerKey: string) =>
    change(API_PATHS.deactivateAccountOffer(offerKey), offerKey, OfferStatus.AVAILABLE),

  createAccountOffers: (offerKeys: string[]) =>
    answerOf(mobileApi.post(API_PATHS.createOffers, { offerKeys })),

  deleteAccountOffer: (offerKey: string) =>
    answerOf(mobileApi.delete(API_PATHS.deleteOffer(offerKey))),
};
