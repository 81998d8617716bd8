import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { LinkForm } from './linkForm';

interface LinkRequest extends LinkForm {
  /** Removes the card from the account that it is currently linked to. */
  overwriteAllowed: boolean;
}

export const CardCustomerLinkApi = {
  linkCustomerWithCardAccount: (request: LinkRequest) =>
    answerOf(mobileApi.post(API_PATHS.cardCustomersLink, request)),

  unlinkCustomerWithCardAccount: () => answerOf(mobileApi.delete(API_PATHS.cardCustomersUnlink)),
};
