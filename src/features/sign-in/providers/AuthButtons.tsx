/*
 * Shows the provider buttons that the feature flags allow, and a button for email. A provider
 * button returns an identity, which `signIn` sends to the server through `authThirdPartyCustomer`.
 * The result then takes one of three ways: on to the parent, to an error message, or to the merge
 * screen. `isPending` comes from the store, so a sign-in in progress disables the whole group.
 */
import { StyleSheet, View } from 'react-native';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { signInThirdPartyErrorEvent, signInThirdPartySuccessEvent } from '@/api/auth/events';
import { authThirdPartyCustomer } from '@/api/auth/operations';
import { selectIsSigningIn } from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isIOS } from '@/platform/os';
import { Spacing } from '@/ui/theme/spacing';
import { AppleAuthButton } from './AppleAuthButton';
import { AuthButton } from './AuthButton';
import { GoogleAuthButton } from './GoogleAuthButton';
import { useMergeScreen } from './useMergeScreen';
import { useProviderError } from './useProviderError';

interface AuthButtonsProps {
  /** Called when the shopper wants to create an account with an email address. */
  onPressEmail: () => void;
  onSignInSuccess?: () => void;
  /**
   * Hides only the email button. The provider buttons stay.
   */
  hideSignUpOption?: boolean;
}

/** Buttons to sign in with a provider, or to sign up with an email address. */
export function AuthButtons({
  onPressEmail,
  onSignInSuccess,
  hideSignUpOption = false,
}: AuthButtonsProps) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsSigningIn);
  // The hook stands before `&&` because hooks must run on each render. Android never shows this
  // button, whatever the flag says.
  const hasApple = useFeatureFlag('appleSignInEnabled') && isIOS();
  const hasGoogle = useFeatureFlag('googleSignInEnabled');
  // If this is off, the email button stays but opens the registration page through `openOutside`
  // instead of calling `onPressEmail`.
  const canSignUp = useFeatureFlag('signUpEmailEnabled');
  // Gets the same callback, so that a completed merge can continue like a direct sign-in.
  const openMerge = useMergeScreen(onSignInSuccess);
  const showError = useProviderError();

  const signIn = (payload: ThirdPartyIdentity) =>
    dispatch(
      authThirdPartyCustomer({
        payload,
        onSuccess() {
          signInThirdPartySuccessEvent(payload.provider);
          onSignInSuccess?.();
        },
        onError(message) {
          signInThirdPartyErrorEvent(message);
          showError(message);
        },
        // The identity is passed on, so the merge can use it without asking the provider again. No
        // error is shown or reported here.
        onSecondaryError: () => openMerge(payload),
      }),
    );

  return (
    <View style={styles.column}>
      {hasApple && <AppleAuthButton isPending={isPending} onSuccess={signIn} />}
      {hasGoogle && <GoogleAuthButton isPending={isPending} onSuccess={signIn} />}
      {!hideSignUpOption && (
        <AuthButton
          disabled={isPending}
          onPress={canSignUp ? onPressEmail : () => openOutside(ExternalLinks.quorvelRegister)}
          provider="email"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacing.GUTTER } });
