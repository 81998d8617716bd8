import { getAddresses } from '@/api/addresses/operations';
import { selectIsCustomer } from '@/api/auth/selectors';
import { PaymentMethodsApi } from '@/api/payment-methods/api';
import type { PaymentMethodsConfig } from '@/api/payment-methods/models';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { selectShouldRemoveShippingMethodOnCheckoutStart } from '@/core/remote-config/selectors';
import { operation } from '@/core/store/operation';
import { getShippingMethods } from '@/features/checkout/shipping-methods/operations';
import { selectShouldFetchShippingMethods } from '@/features/checkout/shipping-methods/selectors';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { CartApi } from './api';
import { refreshCart } from './operations';
import { selectCartId } from './selectors';

/** Loads what checkout needs, for customers also gift cards, addresses and payment settings. */
export const startCheckout = operation(
  'startCheckout',
  async (_: undefined, { dispatch, getState }) => {
    const atStart = getState();
    // Loaded at the same time as the cart, which doesn't depend on them.
    let loadingConfig: Promise<ServiceResult<PaymentMethodsConfig>> | undefined;
    let loadingMethods: Promise<unknown> | undefined;
    if (selectIsCustomer(atStart)) {
      dispatch(getGiftCards());
      dispatch(getAddresses());
      loadingConfig = PaymentMethodsApi.getPaymentMethodsConfig();
    }
    const removesMethod = selectShouldRemoveShippingMethodOnCheckoutStart(atStart);
    if (removesMethod) {
      await CartApi.removeCartShippingMethod();
    } else if (selectShouldFetchShippingMethods(atStart)) {
      loadingMethods = dispatch(getShippingMethods());
    }
    const loaded = await dispatch(refreshCart());
    await loadingMethods;
    const { data: paymentMethodsConfig = null, error } = (await loadingConfig) ?? {};
    if (error) return { error };
    if (refreshCart.rejected.match(loaded)) {
      return { error: loaded.payload ?? HttpErrorResponseModel() };
    }
    // Right after a sign-in, the store still had the guest's cart, perhaps without an address.
    const hasMethods = loadingMethods && selectCartId(getState()) === selectCartId(atStart);
    if (!hasMethods && !removesMethod && selectShouldFetchShippingMethods(getState())) {
      await dispatch(getShippingMethods());
    }
    const cart = getState().cart.cartDetails;
    return { data: { cart, paymentMethodsConfig } };
  },
);

declare module '@/core/store/state' {
  interface OperationsByType {
    [startCheckout.typePrefix]: typeof startCheckout;
  }
}
