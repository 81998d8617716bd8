import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { OrderConfirmationModel } from './confirmation';
import { PaymentResult } from './paymentResult';

export interface OrderSubmission {
  cartId: string;
  /** The data from the payment SDK; empty if gift cards cover the whole order. */
  paymentData: object;
  /** The payment SDK's name for the payment method, or "Giftcard". */
  paymentType?: string;
  emailOptIn: boolean;
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
  /** The session id of the fraud detection. */
  sessionId: string;
  cvvId?: string;
}

export const PlacingApi = {
  submitOrder: ({ cartId, cvvId, paymentType, paymentData, ...order }: OrderSubmission) =>
    modelOf(
      mobileApi.post(API_PATHS.submitOrder(cartId), {
        emailOptIn: order.emailOptIn,
        sessionId: order.sessionId,
        employeePurchaseAgreement: order.employeePurchaseAgreement,
        showedProp65Warning: order.showedProp65Warning,
        ...(cvvId && { cvvId }),
        ...(paymentType && { paymentType }),
        paymentData,
      }),
      OrderConfirmationModel,
      AS_SENT,
    ),

  initiatePayPalPayment: (cartId: string, paymentMethodData: object) =>
    answerOf(mobileApi.post(API_PATHS.initiatePaypal(cartId), { paymentMethodData })),

  finalizePayPalPayment: (cartId: string, details: object) =>
    modelOf(mobileApi.post(API_PATHS.finalizePaypal(cartId), details), PaymentResult, AS_SENT),
};
