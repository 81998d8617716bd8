import { AppAnalytics } from '@/core/reports/analytics';

const plainEvent = (event: string) => (): void => AppAnalytics.logEvent({ event });

export const viewPrivacyPolicyEvent = plainEvent('view_privacy_policy');
export const walletAuthSuccessEvent = (auth_type: string | null): void =>
  AppAnalytics.logEvent({ event: 'wallet_auth_success_event', auth_type });

// Signing in before the checkout
export const beginCheckoutEvent = (number_of_cart_items: number): void =>
  AppAnalytics.logEvent({ event: 'begin_checkout', number_of_cart_items });
export const beginCheckoutForceSignInEvent = plainEvent('begin_checkout_force_sign_in');
export const checkoutSignInEvent = plainEvent('checkout_sign_in');
export const checkoutForceSignInSuccessEvent = plainEvent('checkout_force_sign_in_success');
export const checkoutForceAuthThirdPartySuccessEvent = plainEvent(
  'checkout_force_auth_third_party_success',
);
