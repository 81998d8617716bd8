import { setVerificationMessage } from '@/api/account/actions';
import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { ACCOUNT_LINKS_SITE_URL } from '@/core/config/environment';
import { UIMessages } from '@/core/constants/messages';
import { reasonOf } from '@/core/errors/reason';
import { type HttpErrorResponseModel, isWebPage } from '@/core/errors/requestError';
import { notify } from '@/core/store/operation';
import type { AppDispatch } from '@/core/store/state';
import { Marketing } from '@/platform/services/marketing';
import {
  signInErrorEvent,
  signInLockedErrorEvent,
  signInPasswordResetErrorEvent,
  signInUnverifiedErrorEvent,
} from './events';
import { SignInRefusal } from './models';
import { reportAs } from './reportAs';

/** The marketing service emails this link. The app itself never opens it. */
export const mailVerificationLink = (email: string, emailToken = '') =>
  reportAs({ email }, () =>
    Marketing.createEvent('Verify Account', {
      'Account Verification URL': `${ACCOUNT_LINKS_SITE_URL}verify?token=${emailToken}`,
    }),
  );

const mailPasswordResetLink = (email: string, emailToken = '') =>
  reportAs({ email }, () =>
    Marketing.createEvent('Password Reset', {
      'Password Reset URL': `${ACCOUNT_LINKS_SITE_URL}reset-password?token=${emailToken}`,
    }),
  );

/**
 * Passed to `onError` instead of a message if the customer must choose a new password, with a link
 * that is emailed to them.
 */
export const PASSWORD_RESET_REQUIRED = 'Password reset required';

/**
 * Tells the shopper why an email sign-in failed, and emails them a link if that solves the problem.
 */
export function explainRefusal(
  email: string,
  error: HttpErrorResponseModel,
  dispatch: AppDispatch,
  onError?: (message: string) => void,
): void {
  const { status, messageFromData, raw } = error;
  const body = SignInRefusal(raw?.data);
  switch (body.state) {
    case 'Unverified':
      notify(
        onError,
        'Your email has not been verified. Please check your email for a verification link.',
      );
      signInUnverifiedErrorEvent(messageFromData);
      mailVerificationLink(email, body.unverified?.emailToken);
      dispatch(setVerificationMessage());
      break;
    case 'Locked':
      notify(onError, 'Your account has been locked. Please contact support for more information.');
      signInLockedErrorEvent(messageFromData);
      break;
    case 'PasswordResetRequired':
      notify(onError, PASSWORD_RESET_REQUIRED);
      signInPasswordResetErrorEvent(messageFromData);
      mailPasswordResetLink(email, body.passwordReset?.emailToken);
      break;
    default: {
      // The service gives no reason if the email address or the password is wrong.
      const hasReason = body.state || messageFromData || isWebPage(String(raw?.data));
      const isWrong =
        isRefusal(status) && status !== HttpStatusCodes.TOO_MANY_REQUESTS && !hasReason;
      notify(onError, isWrong ? UIMessages.LOGIN_ERROR : reasonOf(error));
      signInErrorEvent(messageFromData);
    }
  }
}
