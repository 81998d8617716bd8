import { useIsSignedOut } from '@/api/auth/selectors';

/**
 * A screen with this `navigationKey` closes when the customer leaves: there is nothing on it for
 * anybody else. It stays while the app finds out who is back.
 */
export const usePersonalKey = (): string => (useIsSignedOut() ? 'guest' : 'customer');
