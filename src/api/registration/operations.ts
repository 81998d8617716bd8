import { setVerificationMessage } from '@/api/account/slice';
import { AuthApi } from '@/api/auth/api';
import { signUpCompleteEvent, signUpErrorEvent } from '@/api/auth/events';
import { mailVerificationLink } from '@/api/auth/signInRefusal';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { notify, operation, type Request } from '@/core/store/operation';
import { addToast } from '@/core/toasts/slice';
import { type Registration, RegistrationApi } from './api';

type SignUp = Request<Registration, [], [message: string, email: string]>;

const NO_REASON = 'Sorry, something went wrong. Please try again later.';

/** Tells the shopper and the analytics how it ended. */
function report(
  error: HttpErrorResponseModel | undefined,
  { payload, onSuccess, onError }: SignUp,
): void {
  if (error) {
    signUpErrorEvent(error.messageFromData);
    notify(onError, error.messageFromData || NO_REASON, payload.email);
  } else {
    signUpCompleteEvent();
    notify(onSuccess);
  }
}

/**
 * Signs the shopper up. They sign in after following the link in the mail that is sent. An answer may
 * be lost after the account was made, or come from elsewhere: the account itself knows.
 */
export const enrollUser = operation('enrollUser', async (signUp: SignUp, { dispatch }) => {
  const { data, error = HttpErrorResponseModel() } = await RegistrationApi.enrollUser(
    signUp.payload,
  );
  const emailToken = data?.emailToken ?? (await AuthApi.getEmailToken(signUp.payload));
  report(emailToken ? undefined : error, signUp);
  if (!emailToken) return { error };

  const { email, password, useBioAuth } = signUp.payload;
  if (useBioAuth) Keychain.setItem(LocalStore.Credentials, JSON.stringify({ email, password }));
  mailVerificationLink(emailToken);
  dispatch(setVerificationMessage());
  const message =
    'A verification email was sent to your email address. Please verify your account before logging in.';
  dispatch(addToast({ message, icon: 'alert' }));
  return {};
});

export const registerUser = operation('registerUser', async (signUp: SignUp) => {
  const { error } = await RegistrationApi.registerUser(signUp.payload);
  report(error, signUp);
  return { error };
});
