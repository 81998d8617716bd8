import { EnvironmentConfig } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { createSelectAuthButtonSignInMessage } from '@/core/remote-config/selectors';
import { useSelectorFactory } from '@/core/store/hooks';
import { SystemAlert } from '@/platform/alerts';

/** While a provider's sign-in doesn't work, the retailer puts a notice in its place. */
export function useAuthMessage(provider: string) {
  const message = useSelectorFactory(createSelectAuthButtonSignInMessage, provider);
  return {
    preventAuth: message !== '',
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
