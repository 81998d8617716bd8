import { useEffect, useState } from 'react';
import { authButtonPressEvent } from '@/api/auth/events';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { createSelectIsPendingThirdPartyAuth } from '@/api/auth/selectors';
import { useSelectorFactory } from '@/core/store/hooks';
import { AppleSignIn } from '@/platform/appleSignIn';
import { guarded } from '@/platform/optionalModule';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { AppleAuthCache } from './AppleAuthCache';
import { AuthButton } from './AuthButton';
import type { ProviderButtonProps } from './GoogleAuthButton';
import { useAuthMessage } from './useAuthMessage';

const { APPLE } = AuthThirdPartyProviderEnum;

async function askApple() {
  const { identityToken, ...account } = await AppleSignIn.signIn();
  return {
    idToken: identityToken ?? 'unknown',
    provider: APPLE,
    firstName: await AppleAuthCache.firstName(account.firstName),
    lastName: await AppleAuthCache.lastName(account.lastName),
    email: await AppleAuthCache.email(account.email),
  };
}

export function AppleAuthButton({ isPending = false, onSuccess }: ProviderButtonProps) {
  const [isAvailable, setIsAvailable] = useState(false);
  const { preventAuth, showAuthMessage } = useAuthMessage(APPLE);
  const isSigningIn = useSelectorFactory(createSelectIsPendingThirdPartyAuth, APPLE);
  const whileOpen = useWhileOpen();

  useEffect(() => {
    guarded('Apple sign-in', AppleSignIn.isAvailable).then((answer) =>
      setIsAvailable(answer === true),
    );
  }, []);

  async function press() {
    if (preventAuth) return showAuthMessage();
    authButtonPressEvent(APPLE);
    const identity = await guarded('Apple sign-in', askApple);
    if (identity) whileOpen(onSuccess)(identity);
  }
  return (
    <AuthButton
      disabled={!isAvailable || isPending || isSigningIn}
      isPending={isSigningIn}
      onPress={press}
      provider="apple"
    />
  );
}
