import { selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { takeoverCart } from '@/features/cart/takeover/takeoverCart';
import { useCheckout } from './CheckoutContext';

/** Says why the whole page is busy; undefined while it can be used. */
function selectPendingCheckoutLabel(state: RootState, isPaying: boolean): string | undefined {
  const { cart, orders, addresses } = state;
  // Block the page as soon as the payment starts, because a change of the cart would change the
  // price.
  if (isPaying || orders.isPendingOrderConfirmation) return 'Submitting order';
  // If the session has ended, the products move into the new session's cart.
  const isLoadingCart = cart.isPending && cart.cartDetails === null;
  if (isLoadingCart || selectIsPendingAction(state, takeoverCart)) return 'Updating checkout';
  const isPreparing = cart.isPendingStartCheckout || cart.isPendingGiftMessage;
  // With saved addresses, the shopper can continue while another one is being saved.
  const isLoadingAddresses = selectIsPendingAddresses(state) && addresses.ids.length === 0;
  return isPreparing || isLoadingAddresses ? 'Preparing checkout' : undefined;
}

export const useIsPendingCheckout = () =>
  useParametricSelector(selectPendingCheckoutLabel, useCheckout().isPendingPlaceOrder);
