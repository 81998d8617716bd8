/*
 * Wraps the requests for saved payment methods and for the payment sheet's configuration. Each
 * method sends one request through the same queued client and hands it to a helper, which pairs it
 * with a record model where one exists. The operations call these methods and look for a failure
 * in the result's error.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, doneOf, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { PaymentMethodModel, PaymentMethodsConfig } from './models';

const saved = queuedApi();

export const PaymentMethodsApi = {
  addPaymentMethod: (body: object) =>
    modelOf(saved.post(API_PATHS.paymentMethods, body), PaymentMethodModel),
  deletePaymentMethod: (id: string) => doneOf(saved.delete(API_PATHS.paymentDeleteSaved(id))),
  /** A token for the security code of a saved card. */
  getPaymentMethodCvvToken: (paymentMethodId: string) =>
    answerOf(saved.get(API_PATHS.cvvToken, { paymentMethodId })),
  getPaymentMethods: (options?: Options) =>
    modelsOf(saved.get(API_PATHS.paymentMethods, undefined, options), PaymentMethodModel, AS_SENT),
  getPaymentMethodsConfig: () =>
    modelOf(saved.get(API_PATHS.paymentMethodsDropinConfig), PaymentMethodsConfig, AS_SENT),
  // The ID becomes part of the path, so it goes through segment first.
  setPaymentMethodPrimary: (id: string) =>
    modelOf(
      saved.post(`${API_PATHS.paymentMethods}/${segment(id)}/${API_PATHS.makePrimary}`),
      PaymentMethodModel,
      AS_SENT,
    ),
};
