/*
 * Changes how the cart is paid: gift cards, the payment method with its billing address, and
 * pay-later orders. Each operation is built with `cartChange`, which stores the returned cart and
 * reloads it when a change fails or returns no cart. Operations that take callbacks send the
 * payment event first and then tell the caller the result.
 */
import { HttpStatusCodes } from '@/api/http/status';
import { deletePaymentMethod } from '@/api/payment-methods/operations';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { untilSettled } from '@/core/store/operation';
import type { PaymentData } from '@/platform/services/payments';
import { saveEmailAddress } from '../addresses/operations';
import { CartApi } from '../api';
import { type CartRequest, notifyCaller } from '../callbacks';
import { cartChange } from '../operations';
import type { CartAddress } from '../requests';
import { addPaymentEvent } from './events';

interface GiftCardNumbers {
  giftCardNumber: string;
  /** Null for a card from the customer's wallet. */
  giftCardPin: string | null;
}

export const addGiftCardToCart = cartChange(
  'addGiftCardToCart',
  ({ giftCardNumber, giftCardPin }: GiftCardNumbers, tools) =>
    CartApi.addGiftCardToCart(giftCardNumber, giftCardPin, tools),
);

/**
 * The request needs only `paymentId`; `cardNumber` lets the pending state mark the card that is
 * being removed.
 */
interface AppliedGiftCard {
  paymentId: string;
  cardNumber: string;
}

export const removeGiftCardFromCart = cartChange(
  'removeGiftCardFromCart',
  ({ paymentId }: AppliedGiftCard, tools) => CartApi.removeCartPayment(paymentId, tools),
);

export const removeCartPaymentMethod = cartChange(
  'removeCartPaymentMethod',
  CartApi.removeCartPayment,
);

/** Deletes a saved payment method, and removes it from the cart if the cart uses it. */
export const deleteCartPaymentMethod = cartChange(
  'deleteCartPaymentMethod',
  async (id: string, tools) => {
    const { dispatch, getState } = tools;
    const { cart, paymentMethods } = getState();
    // Taken before the deletion, like `paymentMethods`, so the deleted method can still be matched
    // with the cart's card afterwards.
    const token = cart.cartDetails?.paymentMethod?.cardData?.paymentMethodToken;
    const deletion = await untilSettled(dispatch(deletePaymentMethod(id)));
    if (deletePaymentMethod.rejected.match(deletion)) {
      return { error: deletion.payload ?? HttpErrorResponseModel() };
    }

    // Without a token nothing matches; otherwise two missing tokens would count as equal.
    const paysForCart = paymentMethods.paymentMethods.find(
      ({ cardData }) => token && cardData?.paymentMethodToken === token,
    );
    // If the cart pays with another saved method, its payment stays as it is.
    if (paysForCart?.id === id) {
      const removal = await CartApi.removeCartPayment(id, tools);
      if (removal.error) return removal;
    }
    // Makes `cartChange` load the cart.
    return { status: HttpStatusCodes.NOT_MODIFIED };
  },
);

interface PaymentToAdd {
  paymentAddress: CartAddress;
  paymentDetails: PaymentData;
}

/** Saves how the shopper pays, with the billing address and its email address. */
export const addPaymentData = cartChange(
  'addPaymentData',
  async ({ payload, ...callbacks }: CartRequest<PaymentToAdd>, tools) => {
    const { paymentAddress, paymentDetails } = payload;
    const { email } = paymentAddress;
    // `result` holds the latest step's outcome. A failed step skips the rest, but earlier steps
    // stay saved: a refused card still leaves the new billing address on the cart.
    let result = await CartApi.addCartBillingAddress(paymentAddress, tools);
    // The next step would change the cart of another customer who has signed in.
    const canContinue = () => !result.error && !tools.hasLeft();
    // Compares with the cart that the address request returned. An empty email is never sent.
    const isNewEmail = email && result.data?.customerInformation.email !== email;
    if (isNewEmail && canContinue()) result = await saveEmailAddress(email, tools);
    if (canContinue()) result = await CartApi.updatePaymentMethod(paymentDetails, tools);
    // After a change of shopper, neither the event nor the callbacks may run, since the result
    // belongs to the previous shopper's cart.
    if (tools.hasLeft()) return result;
    if (!result.error) addPaymentEvent(result.data);
    notifyCaller(callbacks, result);
    return result;
  },
);

/** Saves the financing service's order id on the cart. */
export const submitPayLaterOrderId = cartChange(
  'submitPayLaterOrderId',
  async ({ payload: orderId, ...callbacks }: CartRequest<string>, tools) => {
    const result = await CartApi.submitPayLaterOrderId(orderId, tools);
    // Needs the returned cart, because the event reports its items and total.
    if (result.data) addPaymentEvent(result.data);
    notifyCaller(callbacks, result);
    return result;
  },
);
