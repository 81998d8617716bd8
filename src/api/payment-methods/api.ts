import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { PaymentMethodModel, type PaymentMethodsConfig } from './models';

const savedMethods = apiUrl(API_PATHS.paymentMethods);

export const PaymentMethodsApi = {
  addPaymentMethod: (body: object) =>
    requestAction(
      HttpRequestUtility.post(savedMethods, body, JSON_BODY),
      responseToModels(PaymentMethodModel),
      handleErrorResponse,
    ),

  deletePaymentMethod: async (id: string) =>
    requestAction(
      HttpRequestUtility.delete(apiUrl(API_PATHS.paymentDeleteSaved(id))),
      responseToModels(PaymentMethodModel, false),
      handleErrorResponse,
    ),

  /** A token for the security code of a saved card. */
  getPaymentMethodCvvToken: (paymentMethodId: string) =>
    requestAction(
      HttpRequestUtility.get(apiUrl(API_PATHS.cvvToken), { paymentMethodId }),
      handleErrorResponse,
    ),

  getPaymentMethods: () =>
    requestAction(
      HttpRequestUtility.get(savedMethods),
      responseToModels<PaymentMethodModel[]>(PaymentMethodModel, false),
      handleErrorResponse,
    ),

  getPaymentMethodsConfig: () =>
    requestAction<PaymentMethodsConfig>(
      HttpRequestUtility.get(apiUrl(API_PATHS.paymentMethodsDropinConfig)),
      handleErrorResponse,
    ),

  setPaymentMethodPrimary: async (id: string) =>
    requestAction(
      HttpRequestUtility.post(`${savedMethods}/${segment(id)}/${API_PATHS.makePrimary}`),
      responseToModels(PaymentMethodModel, false),
      handleErrorResponse,
    ),
};
