import type { ThirdPartyIdentity } from '@/api/auth/api';
import { authButtonPressEvent } from '@/api/auth/events';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { createSelectIsPendingThirdPartyAuth } from '@/api/auth/selectors';
import { useSelectorFactory } from '@/core/store/hooks';
import { guarded } from '@/platform/optionalModule';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { AuthButton } from './AuthButton';
import { useAuthButtonInterceptor } from './useAuthButtonInterceptor';
import { useAuthMessage } from './useAuthMessage';

const { APPLE, GOOGLE } = AuthThirdPartyProviderEnum;

export interface ProviderButtonProps {
  /** Another sign-in is under way. */
  isPending?: boolean;
  /** The provider has told who the shopper is. */
  onSuccess: (identity: ThirdPartyIdentity) => void;
}

interface Provider {
  provider: typeof APPLE | typeof GOOGLE;
  isReady: boolean;
  /** Leads to the provider's own page; gives nothing when the shopper turns back. */
  ask: () => Promise<Omit<ThirdPartyIdentity, 'provider'> | null>;
}

/** Sends the shopper to a provider. Who turns back there, or meets a fault, is simply here again. */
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
    const identity = await guarded(`${provider} sign-in`, ask);
    if (identity) intercept(whileOpen(() => onSuccess({ ...identity, provider })));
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
