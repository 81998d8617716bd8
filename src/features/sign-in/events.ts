import { AppAnalytics } from '@/core/reports/analytics';

export const checkoutSignInEvent = (): void => AppAnalytics.logEvent({ event: 'checkout_sign_in' });
