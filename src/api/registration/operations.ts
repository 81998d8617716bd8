import { setVerificationMessage } from '@/api/account/actions';
import { AuthApi } from '@/api/auth/api';
import { signUpCompleteEvent, signUpErrorEvent } from '@/api/auth/events';
import { mailVerificationLink } from '@/api/auth/signInRefusal';
import { change } from '@/api/http/change';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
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

/**
 * Creates an account and returns the token for its verification link. If the response is lost, the
 * app tries to sign in to find out whether the account was created.
 */
const enroll = (form: Registration, tools: OperationTools) =>
  change(tools, {
    what: ['sign up', form.email, form.password],
    send: () => RegistrationApi.enrollUser(form),
    read: (options) => AuthApi.getEmailToken(form, options),
    find: ({ emailToken }) => emailToken !== '' && { emailToken },
    looksRarely: true,
  });

/** Signs the shopper up. They can sign in after opening the link in the email. */
export const enrollUser = operation('enrollUser', async (signUp: SignUp, tools) => {
  const { data, error } = await enroll(signUp.payload, tools);
  report(error, signUp);
  if (error) return { error };

  mailVerificationLink(signUp.payload.email, data?.emailToken);
  tools.dispatch(setVerificationMessage());
  const message =
    'A verification email was sent to your email address. Please verify your account before logging in.';
  tools.dispatch(addToast({ message, icon: 'alert' }));
  return {};
});

export const registerUser = operation('registerUser', async (signUp: SignUp) => {
  const { error } = await RegistrationApi.registerUser(signUp.payload);
  report(error, signUp);
  return { error };
});
