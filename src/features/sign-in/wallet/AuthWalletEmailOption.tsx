/*
 * Signs the customer in again by email and password, with the address read from the store and
 * locked in the form, so that only the password is typed. Submitting dispatches the email sign-in
 * with the form values and the position of the switch, which is kept in local state outside the
 * form. Success runs the callback from useWalletOpened, which reports the sign-in and leaves the
 * page; failure shows a toast and leaves the form in place.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { emailAuthCustomer } from '@/api/auth/operations';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { BioAuthSwitch } from '../form/BioAuthSwitch';
import { EmailAndPassword, type SignInValues } from '../form/EmailAndPassword';
import { ForgotPasswordButton } from '../form/ForgotPasswordButton';
import { SignInButton } from '../form/SignInButton';
import { useWalletOpened } from './useWalletOpened';

/** Asks for the password again. */
export function AuthWalletEmailOption() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(selectUserPayloadInfo).emailAddress ?? '';
  const enterWallet = useWalletOpened();
  const [useBioAuth, setUseBioAuth] = useState(false);
  // `values` makes the form follow the store: if the email changes after the first render, the
  // form resets to the new one. keepDirtyValues lets a half-typed password survive that reset,
  // which would otherwise put it back to ''.
  const { control, formState, handleSubmit, setFocus } = useForm<SignInValues>({
    defaultValues: { password: '' },
    values: { email, password: '' },
    resetOptions: { keepDirtyValues: true },
  });

  const submit = handleSubmit((values) => {
    Keyboard.dismiss();
    dispatch(
      emailAuthCustomer({
        payload: { ...values, useBioAuth },
        onSuccess: enterWallet,
        onError: (message) => dispatch(failureToast(message)),
      }),
    );
  });
  return (
    <>
      <EmailAndPassword
        control={control}
        errors={formState.errors}
        isEmailFixed
        onSubmit={submit}
        setFocus={setFocus}
      />
      <BioAuthSwitch onToggle={setUseBioAuth} value={useBioAuth} />
      <SignInButton onPress={submit} />
      <ForgotPasswordButton />
    </>
  );
}
