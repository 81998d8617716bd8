import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';

export const CardCustomerLinkApi = {
  unlinkCustomerWithCardAccount: () => answerOf(mobileApi.delete(API_PATHS.cardCustomersUnlink)),
};
