import { getAddresses } from '@/api/addresses/operations';
import { selectIsCustomer } from '@/api/auth/selectors';
import { PaymentMethodsApi } from '@/api/payment-methods/api';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { selectShouldRemoveShippingMethodOnCheckoutStart } from '@/core/remote-config/selectors';
import { operation } from '@/core/store/operation';
import { getShippingMethods } from '@/features/checkout/shipping-methods/operations';
import { selectShouldFetchShippingMethods } from '@/features/checkout/shipping-methods/selectors';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { CartApi } from './api';
import { refreshCart } from './operations';

/** What checkout needs before it opens: for a customer also how saved payments are offered. */
export const startCheckout = operation(
  'startCheckout',
  async (_: undefined, { dispatch, getState }) => {
    const atStart = getState();
    let paymentMethodsConfig: unknown = null;
    if (selectIsCustomer(atStart)) {
      dispatch(getGiftCards());
      dispatch(getAddresses());
      const { data, error } = await PaymentMethodsApi.getPaymentMethodsConfig();
      if (error) return { error };
      paymentMethodsConfig = data;
    }
    if (selectShouldRemoveShippingMethodOnCheckoutStart(atStart)) {
      await CartApi.removeCartShippingMethod();
    } else if (selectShouldFetchShippingMethods(atStart)) {
      await dispatch(getShippingMethods());
    }
    const loaded = await dispatch(refreshCart());
    if (refreshCart.rejected.match(loaded)) {
      return { error: loaded.payload ?? HttpErrorResponseModel() };
    }
    const cart = getState().cart.cartDetails;
    return { data: { cart, paymentMethods: null, paymentMethodsConfig } };
  },
);
