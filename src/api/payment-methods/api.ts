import { AS_SENT, answerOf, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { PaymentMethodModel, type PaymentMethodsConfig } from './models';

export const PaymentMethodsApi = {
  addPaymentMethod: (body: object) =>
    modelOf(mobileApi.post(API_PATHS.paymentMethods, body), PaymentMethodModel),
  deletePaymentMethod: (id: string) =>
    modelOf(mobileApi.delete(API_PATHS.paymentDeleteSaved(id)), PaymentMethodModel, AS_SENT),
  /** A token for the security code of a saved card. */
  getPaymentMethodCvvToken: (paymentMethodId: string) =>
    answerOf(mobileApi.get(API_PATHS.cvvToken, { paymentMethodId })),
  getPaymentMethods: () =>
    modelsOf(mobileApi.get(API_PATHS.paymentMethods), PaymentMethodModel, AS_SENT),
  getPaymentMethodsConfig: () =>
    answerOf<PaymentMethodsConfig>(mobileApi.get(API_PATHS.paymentMethodsDropinConfig)),
  setPaymentMethodPrimary: (id: string) =>
    modelOf(
      mobileApi.post(`${API_PATHS.paymentMethods}/${segment(id)}/${API_PATHS.makePrimary}`),
      PaymentMethodModel,
      AS_SENT,
    ),
};
