import { PaymentMethodsApi } from '@/api/payment-methods/api';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { CartApi } from '../api';
import { type CartRequest, notifyCaller } from '../callbacks';
import { cartChange } from '../operations';
import { addPaymentEvent } from './events';

interface GiftCardNumbers {
  giftCardNumber: string;
  /** Null for a card from the customer's wallet. */
  giftCardPin: string | null;
}

export const addGiftCardToCart = cartChange(
  'addGiftCardToCart',
  ({ giftCardNumber, giftCardPin }: GiftCardNumbers) =>
    CartApi.addGiftCardToCart(giftCardNumber, giftCardPin),
);

interface AppliedGiftCard {
  paymentId: string;
  cardNumber: string;
}

export const removeGiftCardFromCart = cartChange(
  'removeGiftCardFromCart',
  ({ paymentId }: AppliedGiftCard) => CartApi.removeCartPayment(paymentId),
);

/** Deletes a saved payment method, and removes it from the cart if the cart uses it. */
export const deleteCartPaymentMethod = cartChange(
  'deleteCartPaymentMethod',
  async (id: string, { dispatch, getState }) => {
    const { cart, paymentMethods } = getState();
    const token = cart.cartDetails?.paymentMethod?.cardData?.paymentMethodToken;
    const deletion = await PaymentMethodsApi.deletePaymentMethod(id);
    if (deletion.error) return { error: deletion.error, status: deletion.status };

    const paysForCart = paymentMethods.paymentMethods.find(
      ({ cardData }) => token && cardData?.paymentMethodToken === token,
    );
    if (paysForCart?.id === id) {
      const removal = await CartApi.removeCartPayment(id);
      if (removal.error) return removal;
    }
    await dispatch(getPaymentMethods());
    return CartApi.getCart();
  },
);

/** Saves the financing service's order id on the cart. */
export const submitPayLaterOrderId = cartChange(
  'submitPayLaterOrderId',
  async ({ payload: orderId, ...callbacks }: CartRequest<string>) => {
    const result = await CartApi.submitPayLaterOrderId(orderId);
    if (result.data) addPaymentEvent(result.data);
    notifyCaller(callbacks, result);
    return result;
  },
);
