import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';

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
    answerOf(mobileApi.post(API_PATHS.cardCustomersLink, request)),

  unlinkCustomerWithCardAccount: () => answerOf(mobileApi.delete(API_PATHS.cardCustomersUnlink)),
};
