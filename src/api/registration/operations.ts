import { setVerificationMessage } from '@/api/account/actions';
import { AuthApi } from '@/api/auth/api';
import { signUpCompleteEvent, signUpErrorEvent } from '@/api/auth/events';
import { mailVerificationLink } from '@/api/auth/signInRefusal';
import { isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import { text } from '@/core/records/record';
import { notify, operation, type Request } from '@/core/store/operation';
import { StringUtility } from '@/core/text/StringUtility';
import { type Registration, RegistrationApi } from './api';

type SignUp = Request<Registration, [], [message: string, email: string]>;

const NO_REASON = 'Sorry, something went wrong. Please try again later.';

/** Reports the outcome to the caller and to analytics. */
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

/** A hash of the last sign-up's credentials while it is unknown whether the sign-up succeeded. */
let inDoubt: number | undefined;

/**
 * Creates an account and returns the token for its verification link. If the response is lost, the
 * app tries to sign in to find out whether the account was created. After a refusal, it only does
 * that if the last attempt is in doubt. Otherwise, the email address may belong to another
 * customer, whose account a wrong password could lock.
 */
async function enroll(form: Registration): Promise<ServiceResult<string>> {
  const credentials = StringUtility.hashCode(`${form.email} ${form.password}`);
  const { data, error = HttpErrorResponseModel() } = await RegistrationApi.enrollUser(form);
  const isRefused = isRefusal(error.status) && inDoubt !== credentials;
  const emailToken =
    text.read(data?.emailToken) ?? (isRefused ? '' : await AuthApi.getEmailToken(form));
  inDoubt = emailToken === undefined ? credentials : undefined;
  return emailToken ? { data: emailToken } : { error };
}

/** Signs the shopper up. They can sign in after opening the link in the email. */
export const enrollUser = operation('enrollUser', async (signUp: SignUp, { dispatch }) => {
  const { data: emailToken, error } = await enroll(signUp.payload);
  report(error, signUp);
  if (error) return { error };

  mailVerificationLink(signUp.payload.email, emailToken);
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
