/*
 * Defines the analytics events for signing in, up and out, for merging accounts and for failed
 * renewals. Most are made by two helpers that fix the event's name and leave one detail to the
 * caller. The others call `logEvent` directly.
 */
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * The parameter's name is also the key in the logged event, so renaming it changes the data.
 * `signInErrorEvent('Locked')` logs `sign_in_error` with `error_message` set to "Locked".
 */
const eventWithMessage = (event: string) => (error_message: string) =>
  AppAnalytics.logEvent({ event, error_message });

const eventWithMethod = (event: string) => (method: string) =>
  AppAnalytics.logEvent({ event, method });

export const authButtonPressEvent = eventWithMethod('auth_button_press');
export const authRefreshErrorEvent = eventWithMessage('auth_refresh_error');
/**
 * Takes two details, so neither helper fits. Without an `auth_type`, the key is passed on as
 * undefined.
 */
export const authThirdPartySuccessMethodEvent = (provider: string, auth_type?: string) =>
  AppAnalytics.logEvent({ event: 'auth_third_party_success_method', provider, auth_type });
export const mergeAccountErrorEvent = eventWithMethod('merge_account_error');
export const mergeAccountSuccessEvent = eventWithMethod('merge_account_success');

export const signInErrorEvent = eventWithMessage('sign_in_error');
export const signInLockedErrorEvent = eventWithMessage('sign_in_locked_error');
export const signInPasswordResetErrorEvent = eventWithMessage('sign_in_password_reset_error');
export const signInUnverifiedErrorEvent = eventWithMessage('sign_in_unverified_error');
export const signInSuccessEvent = eventWithMethod('sign_in_success');
export const signInThirdPartyErrorEvent = eventWithMessage('sign_in_error_third_party');
export const signInThirdPartySuccessEvent = eventWithMethod('sign_in_success_third_party');
export const signOutEvent = (origin: string) =>
  AppAnalytics.logEvent({ event: 'sign_out', origin });

export const signUpStartEvent = eventWithMethod('sign_up_start');
export const signUpCompleteEvent = () => AppAnalytics.logEvent({ event: 'sign_up_complete' });
export const signUpErrorEvent = eventWithMessage('sign_up_error');
