import type { Options } from '@/api/http/request';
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

/** The checkout tells itself what has come of an order: no general alert lies over it. */
const WITHOUT_ALERT: Options = { isUnasked: true };

export const PlacingApi = {
  submitOrder: ({ cartId, cvvId, paymentType, paymentData, ...order }: OrderSubmission) =>
    modelOf(
      mobileApi.post(
        API_PATHS.submitOrder(cartId),
        {
          emailOptIn: order.emailOptIn,
          sessionId: order.sessionId,
          employeePurchaseAgreement: order.employeePurchaseAgreement,
          showedProp65Warning: order.showedProp65Warning,
          ...(cvvId && { cvvId }),
          ...(paymentType && { paymentType }),
          paymentData,
        },
        WITHOUT_ALERT,
      ),
      OrderConfirmationModel,
      AS_SENT,
    ),

  initiatePayPalPayment: (cartId: string, paymentMethodData: object) =>
    answerOf(
      mobileApi.post(API_PATHS.initiatePaypal(cartId), { paymentMethodData }, WITHOUT_ALERT),
    ),

  finalizePayPalPayment: (cartId: string, details: object) =>
    modelOf(
      mobileApi.post(API_PATHS.finalizePaypal(cartId), details, WITHOUT_ALERT),
      PaymentResult,
      AS_SENT,
    ),
};
