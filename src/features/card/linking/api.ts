import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';

export const CardCustomerLinkApi = {
  unlinkCustomerWithCardAccount: () =>
    requestAction(
      HttpRequestUtility.delete(apiUrl(API_PATHS.cardCustomersUnlink), null, JSON_BODY),
      handleErrorResponse,
    ),
};
