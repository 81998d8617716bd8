/*
 * Wraps the last step of a provider's sign-in. The returned function runs the given callback at
 * once, or, while the stored prompt setting is on, only after a button in an alert is pressed.
 */
import { SystemAlert } from '@/platform/alerts';
import { useShowSocialSignInPrompt } from './useShowSocialSignInPrompt';

/** Lets developers pause between the provider's response and the sign-in. */
export function useAuthButtonInterceptor() {
  const { showPrompt, toggleShowPromptValue } = useShowSocialSignInPrompt();

  function continueAlways(continueSignIn: () => void) {
    // Only reached while showPrompt is true, so the toggle stores false. The sign-in doesn't wait
    // for that write.
    toggleShowPromptValue();
    continueSignIn();
  }
  return (continueSignIn: () => void) => {
    if (!showPrompt) return continueSignIn();
    SystemAlert.show(
      'Access token',
      'Press Continue to complete the sign-in.',
      [
        { text: 'Continue', onPress: continueSignIn },
        { text: 'Continue always', onPress: () => continueAlways(continueSignIn) },
      ],
      { cancelable: true },
    );
  };
}
