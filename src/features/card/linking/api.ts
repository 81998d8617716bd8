import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { LinkForm } from './linkForm';

interface LinkRequest extends LinkForm {
  /** Takes the card away from the account that it is linked to. */
  overwriteAllowed: boolean;
}

export const CardCustomerLinkApi = {
  linkCustomerWithCardAccount: (request: LinkRequest) =>
    answerOf(mobileApi.post(API_PATHS.cardCustomersLink, request)),

  unlinkCustomerWithCardAccount: () => answerOf(mobileApi.delete(API_PATHS.cardCustomersUnlink)),
};
