/*
 * Reads the account's offers, changes their status, and creates or deletes them. Activating and
 * deactivating share changeStatus, which hands `change` the request, the wanted status and a way
 * to read the offers back. Each finished status change raises a counter, and getAccountOffers
 * compares it before and after its request, so that a list fetched across such a change isn't
 * returned.
 */
import { change } from '@/api/http/change';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { AccountOffersModel } from './models';
import { OfferStatus } from './status';

/**
 * Only compared, never reset. If it is 4 when a list is requested and an activation ends
 * meanwhile, it is 5 when the list arrives, so that list is dropped and requested again.
 */
let changes = 0;

/** Changes an offer's status. */
async function changeStatus(
  path: string,
  offerKey: string,
  status: string,
  tools: OperationTools,
): Promise<ServiceResult<AccountOffersModel>> {
  const result = await change<AccountOffersModel, AccountOffersModel[]>(tools, {
    what: ['offer', offerKey],
    value: status,
    send: () => modelOf(mobileApi.put(path, {}), AccountOffersModel, AS_SENT),
    read: AccountOffersApi.getAccountOffers,
    // The key alone would also match the offer in its old status, so the new status has to match
    // too.
    find: (offers) => offers.find((offer) => offer.key === offerKey && offer.status === status),
  });
  // Raised for a failed result too, since the result isn't inspected.
  changes += 1;
  return result;
}

export const AccountOffersApi = {
  /**
   * If an offer was changed during the request, the list may be outdated and is requested again.
   */
  async getAccountOffers(options?: Options): Promise<ServiceResult<AccountOffersModel[]>> {
    // Must be read before the request starts, or a change that ends during it would go unnoticed.
    const before = changes;
    const list = mobileApi.get(API_PATHS.accountOffers, undefined, options);
    const result = await modelsOf(list, AccountOffersModel, AS_SENT);
    return changes === before ? result : AccountOffersApi.getAccountOffers(options);
  },

  activateAccountOffer: (offerKey: string, tools: OperationTools) =>
    changeStatus(API_PATHS.activateAccountOffer(offerKey), offerKey, OfferStatus.ACTIVE, tools),

  // There is no separate status for a deactivated offer; it goes back to being available.
  deactivateAccountOffer: (offerKey: string, tools: OperationTools) =>
    changeStatus(
      API_PATHS.deactivateAccountOffer(offerKey),
      offerKey,
      OfferStatus.AVAILABLE,
      tools,
    ),

  createAccountOffers: (offerKeys: string[]) =>
    answerOf(mobileApi.post(API_PATHS.createOffers, { offerKeys })),

  deleteAccountOffer: (offerKey: string) =>
    answerOf(mobileApi.delete(API_PATHS.deleteOffer(offerKey))),
};
