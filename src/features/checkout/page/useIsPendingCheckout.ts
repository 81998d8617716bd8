import { selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useCheckout } from './CheckoutContext';

/** Says why the whole page is busy; undefined while it can be used. */
function selectPendingCheckoutLabel(state: RootState): string | undefined {
  const { cart, addresses } = state;
  if (selectIsPendingAction(state, 'takeoverCart')) return 'Updating checkout';
  const isPreparing = cart.isPendingStartCheckout || cart.isPendingGiftMessage;
  // With saved addresses, the shopper can continue while another one is being saved.
  const isLoadingAddresses = selectIsPendingAddresses(state) && addresses.ids.length === 0;
  return isPreparing || isLoadingAddresses ? 'Preparing checkout' : undefined;
}

export function useIsPendingCheckout(): string | undefined {
  const label = useAppSelector(selectPendingCheckoutLabel);
  // From the first moment on: a change of the cart would change the price that the shopper pays.
  return useCheckout().isPendingPlaceOrder ? 'Submitting order' : label;
}
