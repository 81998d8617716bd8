import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { OrderConfirmationModel } from './confirmation';
import { PaymentResult } from './paymentResult';

export interface OrderSubmission {
  cartId: string;
  /** What the payment kit gives; empty when gift cards pay for everything. */
  paymentData: object;
  /** The payment kit's name for the way to pay, or "Giftcard". */
  paymentType?: string;
  emailOptIn: boolean;
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
  /** Of the fraud screening. */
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
