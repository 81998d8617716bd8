import { PaymentMethodsApi } from '@/api/payment-methods/api';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { addPaymentEvent } from '@/core/reports/events';
import { CartApi } from '../api';
import { type CartRequest, tell } from '../callbacks';
import { cartChange } from '../operations';

interface GiftCardNumbers {
  giftCardNumber: string;
  /** None for a card of the customer's wallet. */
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

/** Deletes a saved payment method; a cart that would be paid with it needs another. */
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

/** The order that the financing service knows the cart by. */
export const submitPayLaterOrderId = cartChange(
  'submitPayLaterOrderId',
  async ({ payload: orderId, ...callbacks }: CartRequest<string>) => {
    const result = await CartApi.submitPayLaterOrderId(orderId);
    if (result.data) addPaymentEvent(result.data);
    tell(callbacks, result);
    return result;
  },
);
