import type { Options } from '@/api/http/request';
import { doneOf, mobileApi } from '@/api/http/service';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { CardAccountsApi } from '../accounts/api';

/** The data that the bank needs to verify the card holder. The fields are sent in this order. */
export interface LinkForm {
  /** The date of birth as "YYYY-MM-DD". */
  date: string;
  firstName: string;
  lastFourOfCard: string;
  lastFourOfSSN: string;
  lastName: string;
  /** Undefined if the card doesn't show one. */
  middleInitial?: string;
}

interface LinkRequest extends LinkForm {
  /** Removes the card from the account that it is currently linked to. */
  overwriteAllowed: boolean;
}

export const CardCustomerLinkApi = {
  linkCustomerWithCardAccount: (request: LinkRequest) =>
    doneOf(mobileApi.post(API_PATHS.cardCustomersLink, request)),

  unlinkCustomerWithCardAccount: () => doneOf(mobileApi.delete(API_PATHS.cardCustomersUnlink)),

  /** Asks the bank whether any card is linked to this customer. */
  async getLink(options?: Options): Promise<ServiceResult<{ isLinked: boolean }>> {
    const { data, error, status } = await CardAccountsApi.getCardAccountsForCustomer(options);
    const cardIds = status === HttpStatusCodes.NOT_FOUND ? [] : data?.cardIds;
    if (cardIds) return { data: { isLinked: cardIds.length > 0 } };
    return { error: error ?? HttpErrorResponseModel(), status };
  },
};
