import { useIsCustomer } from '@/api/auth/selectors';

/**
 * A screen with this `navigationKey` closes when the customer leaves: there is nothing on it for
 * anybody else.
 */
export const usePersonalKey = (): string => (useIsCustomer() ? 'customer' : 'guest');
