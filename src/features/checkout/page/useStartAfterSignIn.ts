import { useEffect, useRef } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { startCheckout } from '@/features/cart/startCheckout';

/**
 * Starts the checkout again when a guest has signed in on top of the page, because only customers
 * have saved cards, and their cart may have another address.
 */
export function useStartAfterSignIn(): void {
  const dispatch = useAppDispatch();
  const isCustomer = useIsCustomer();
  const wasCustomer = useRef(isCustomer);
  useEffect(() => {
    if (isCustomer && !wasCustomer.current) dispatch(startCheckout());
    wasCustomer.current = isCustomer;
  }, [dispatch, isCustomer]);
}
