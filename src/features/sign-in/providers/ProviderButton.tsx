import type { ThirdPartyIdentity } from '@/api/auth/api';
import { authButtonPressEvent } from '@/api/auth/events';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { createSelectIsPendingThirdPartyAuth } from '@/api/auth/selectors';
import { AuthService } from '@/api/session/AuthService';
import { requestedChangesAreSettled } from '@/api/session/sessionOperation';
import { useSelectorFactory } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { guarded } from '@/platform/optionalModule';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { AuthButton } from './AuthButton';
import { useAuthButtonInterceptor } from './useAuthButtonInterceptor';
import { useAuthMessage } from './useAuthMessage';

const { APPLE, GOOGLE } = AuthThirdPartyProviderEnum;

export interface ProviderButtonProps {
  /** Whether another sign-in is in progress. */
  isPending?: boolean;
  /** Called when the provider has identified the shopper. */
  onSuccess: (identity: ThirdPartyIdentity) => void;
}

interface Provider {
  provider: typeof APPLE | typeof GOOGLE;
  isReady: boolean;
  /** Opens the provider's page. Resolves to null if the shopper cancels. */
  ask: () => Promise<Omit<ThirdPartyIdentity, 'provider'> | null>;
}

/**
 * Signs the shopper in with a provider. After a cancellation or an error, they stay on the current
 * page. The provider's response is ignored if they have signed in another way in the meantime.
 */
export function ProviderButton({
  provider,
  isReady,
  ask,
  isPending = false,
  onSuccess,
}: Provider & ProviderButtonProps) {
  const { preventAuth, showAuthMessage } = useAuthMessage(provider);
  const isSigningIn = useSelectorFactory(createSelectIsPendingThirdPartyAuth, provider);
  const intercept = useAuthButtonInterceptor();
  const whileOpen = useWhileOpen();

  async function press() {
    if (preventAuth) return showAuthMessage();
    authButtonPressEvent(provider);
    const isOtherShopper = watchShopper();
    const identity = await guarded(`${provider} sign-in`, ask);
    // The shopper may be signing in with a password by now.
    await requestedChangesAreSettled();
    const hasSignedIn = isOtherShopper() && AuthService.isCustomer;
    if (identity && !hasSignedIn) {
      intercept(whileOpen(() => onSuccess({ ...identity, provider })));
    }
  }
  return (
    <AuthButton
      disabled={!isReady || isPending || isSigningIn}
      isPending={isSigningIn}
      onPress={press}
      provider={provider === APPLE ? 'apple' : 'google'}
    />
  );
}
