import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';

/**
 * A screen with this `navigationKey` closes when the customer leaves: there is nothing on it for
 * anybody else. It stays while the app finds out who is back.
 */
export function usePersonalKey(): string {
  const shopper = useIsSignedOut() ? 'guest' : 'customer';
  return `${shopper} after ${useAppSelector(({ auth }) => auth.forgottenCustomers)}`;
}
