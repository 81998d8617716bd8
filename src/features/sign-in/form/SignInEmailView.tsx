import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { selectShowVerificationMessage } from '@/api/account/selectors';
import { type EmailSignIn, emailAuthCustomer } from '@/api/auth/operations';
import { ExternalLinks } from '@/core/config/externalLinks';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { BioAuthButton } from '../biometric/BioAuthButton';
import { useBioAuthCredentials } from '../biometric/credentials';
import { checkoutForceAuthThirdPartySuccessEvent } from '../events';
import { AccountVerificationMessage } from '../notices/AccountVerificationMessage';
import { PrivacyNotice } from '../notices/PrivacyNotice';
import { AuthButtons } from '../providers/AuthButtons';
import { BioAuthSwitch } from './BioAuthSwitch';
import { EmailAndPassword, type SignInValues } from './EmailAndPassword';
import { ForgotPasswordButton } from './ForgotPasswordButton';
import { SignInButton } from './SignInButton';
import { SignInPage } from './SignInPage';

const WELCOME = 'Welcome Back';

interface SignInEmailViewProps {
  /** Why the shopper is asked to sign in. */
  screenHeader?: string;
  /** Called when the shopper wants to create an account with an email address. */
  onPressEmail?: () => void;
  onSignInSuccess: () => void;
  onSignInError: (message: string) => void;
  isForcedCheckoutSignIn?: boolean;
  hideSignUpOption?: boolean;
}

/** All ways to sign in. The parent decides what happens next. */
export function SignInEmailView({
  screenHeader = WELCOME,
  onPressEmail,
  onSignInSuccess,
  onSignInError,
  isForcedCheckoutSignIn = false,
  hideSignUpOption = false,
}: SignInEmailViewProps) {
  const dispatch = useAppDispatch();
  const mustVerify = useAppSelector(selectShowVerificationMessage);
  const storedEmail = useBioAuthCredentials()?.email;
  const [useBioAuth, setUseBioAuth] = useState(false);
  const { control, formState, getValues, handleSubmit, setFocus, setValue } = useForm<SignInValues>(
    { defaultValues: { email: '', password: '' } },
  );
  useFirstFocus(() => setFocus('email'));
  useEffect(() => {
    if (storedEmail && !getValues('email')) setValue('email', storedEmail);
  }, [getValues, setValue, storedEmail]);

  const signIn = (payload: EmailSignIn) =>
    dispatch(emailAuthCustomer({ payload, onSuccess: onSignInSuccess, onError: onSignInError }));
  const submit = handleSubmit((values) => {
    Keyboard.dismiss();
    signIn({ ...values, useBioAuth });
  });
  function enter() {
    if (isForcedCheckoutSignIn) checkoutForceAuthThirdPartySuccessEvent();
    onSignInSuccess();
  }

  return (
    <>
      <AccountVerificationMessage showVerificationMessage={mustVerify} />
      <SignInPage title="Sign In">
        <Heading style={screenHeader === WELCOME ? styles.welcome : styles.reason}>
          {screenHeader}
        </Heading>
        <EmailAndPassword
          besidePassword={
            <BioAuthButton
              onPress={(credentials) => signIn({ ...credentials, useBioAuth: true })}
            />
          }
          control={control}
          errors={formState.errors}
          onSubmit={submit}
          setFocus={setFocus}
        />
        <BioAuthSwitch onToggle={setUseBioAuth} value={useBioAuth} />
        <SignInButton onPress={submit} />
        <ForgotPasswordButton />
        <Text maxFontSizeMultiplier={1.5} style={styles.divider}>
          {hideSignUpOption ? 'Or sign in with' : 'Or create an account'}
        </Text>
        <AuthButtons
          hideSignUpOption={hideSignUpOption}
          onPressEmail={() => onPressEmail?.()}
          onSignInSuccess={enter}
        />
        <PrivacyNotice linkingUrl={ExternalLinks.quorvelPrivacyPolicy} />
      </SignInPage>
    </>
  );
}

const styles = StyleSheet.create({
  welcome: { ...HeadingTextStyles.title1, marginBottom: Spacing.X2, textAlign: 'center' },
  reason: { ...BodyTextStyles.medium, textAlign: 'center' },
  divider: { ...BodyTextStyles.medium, textAlign: 'center' },
});
