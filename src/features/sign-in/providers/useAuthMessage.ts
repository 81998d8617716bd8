/*
 * Looks up the notice for one provider and offers it as an alert. The hook blocks nothing itself:
 * the caller must check preventAuth and call showAuthMessage in place of the sign-in.
 */
import { EnvironmentConfig } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { createSelectAuthButtonSignInMessage } from '@/core/remote-config/selectors';
import { useSelectorFactory } from '@/core/store/hooks';
import { SystemAlert } from '@/platform/alerts';

/** If remote config has a notice about a provider's sign-in, it is shown instead. */
export function useAuthMessage(provider: string) {
  const message = useSelectorFactory(createSelectAuthButtonSignInMessage, provider);
  return {
    preventAuth: message !== '',
    // The provider's name becomes part of the title: "Google" gives "Google Authentication".
    showAuthMessage: () =>
      SystemAlert.show(
        `${provider} Authentication`,
        message,
        [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Go to Website', onPress: () => openLink(EnvironmentConfig.QUORVEL_SITE_URL) },
        ],
        { cancelable: true },
      ),
  };
}
