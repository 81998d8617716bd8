import { getAddresses } from '@/api/addresses/operations';
import { selectIsCustomer } from '@/api/auth/selectors';
import { PaymentMethodsApi } from '@/api/payment-methods/api';
import { selectShouldRemoveShippingMethodOnCheckoutStart } from '@/core/remote-config/selectors';
import { operation } from '@/core/store/operation';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { CartApi } from './api';
import { loadCart } from './loadCart';
import { getCartId } from './selectors';

/** What checkout needs before it opens: for a customer also how saved payments are offered. */
export const startCheckout = operation(
  'startCheckout',
  async (_: undefined, { dispatch, getState }) => {
    const atStart = getState();
    let paymentMethodsConfig: unknown = null;
    if (selectIsCustomer(atStart)) {
      dispatch(getGiftCards());
      const { data, error } = await PaymentMethodsApi.getPaymentMethodsConfig();
      if (error) return { error };
      paymentMethodsConfig = data;
      dispatch(getAddresses());
    }
    const cartId = getCartId(atStart);
    if (cartId && selectShouldRemoveShippingMethodOnCheckoutStart(atStart)) {
      await CartApi.removeShippingMethod(cartId);
    }
    const { data: cart, error } = await loadCart(dispatch);
    if (error) return { error };
    return { data: { cart, paymentMethods: null, paymentMethodsConfig } };
  },
);
